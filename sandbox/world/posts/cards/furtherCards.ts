/*
 * Gathers cards of many styles that are no posts, and numbers them at the end. The id is 86001
 * plus the index, but the card is spread after it, so an id of its own wins: `companyQuestion`
 * stands at index 18 and keeps 87001 instead of 86019, and the next card gets 86020. A card added
 * in the middle therefore shifts the ids of those behind it. Unlike the cards of drafts, these are
 * built at load, so people and companies must be ready by then.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companyUrl, pictureUrl, signUrl } from '../../../api/pictures/urls'
import { ktidOf } from '../../ktid'
import { personFields } from './personFields'
import { companyQuestion, jobQuestions } from './questions'

const detail = (id: number) => screenRoute('FeedDetailPage', { id })
/**
 * Most cards need just the first picture of a post, hence the default.
 */
const picture = (post: number, number = 1) => ({ url: pictureUrl(post, number), w: 1200, h: 900 })

/**
 * A short form of a post for the cards that list several. `pictures` is a count: 2 gives pictures
 * 1 and 2 of the post, since they are numbered from 1, and 0 gives an empty list. The text is
 * written by hand and not read from the post.
 */
const smallPost = (post: number, author: number, text: string, pictures = 0) => {
  // The person's `target` is left behind on purpose of the link below: a tap opens the post, not
  // its author.
  const { name, avatar, desc } = personFields(author)
  return {
    header: { icon: avatar, title: name, desc },
    text,
    imgs: Array.from({ length: pictures }, (_, index) => picture(post, index + 1)),
    target: detail(post),
  }
}

/**
 * Five posts for two cards: the first lists all of them with a `default_show_count` of 2, the
 * second takes only the first two and has no such count. Both hold the same objects, so changing
 * one in place would show in both.
 */
const several = [
  smallPost(51003, 1008, '今天修了一个“按钮偶尔点不动”的问题，查了六个小时。', 1),
  smallPost(51302, 1001, '带新人半年，最大的进步是学会了闭嘴。'),
  smallPost(51602, 1037, '凌晨三点的批发市场，今天的行情：小白菜涨了两毛。', 2),
  smallPost(51803, 1025, '客服夜班，接到一通电话，阿姨问包裹到哪里了。'),
  smallPost(51203, 1010, '评审时有人说“感觉不对”，我请他指一下。'),
]

/** Cards that gather or offer something. Nobody wrote them, so nobody answers them. */
const gathering: FeedItem[] = [
  {
    style25: {
      header: { icon: signUrl('fire'), text: '大家正在聊：加班到几点算晚', target: detail(52124) },
      cards: several,
      default_show_count: 2,
    },
  },
  { style25: { note: { icon: signUrl('people'), text: '同事们最近写了什么' }, cards: several.slice(0, 2) } },
  {
    style26: {
      title: '编辑精选',
      icon: signUrl('bell'),
      cards: [
        smallPost(51107, 1029, '新手引导删了又删，最后只剩一只猫。', 1),
        smallPost(52209, 1032, '周末在夜市摆摊替人写信，十块钱一封。', 2),
        smallPost(51301, 1023, '从搬货到管十一个仓，我只学会了一件事。', 1),
      ],
    },
  },
  {
    style32: {
      title: '你对哪些内容感兴趣？',
      tags: [
        { text: '职场新人', tag_id: 1 },
        { text: '产品与设计', tag_id: 2 },
        { text: '开店的人', tag_id: 3 },
        { text: '外星人求职', tag_id: 4 },
      ],
    },
  },
  {
    style33: {
      title: '今天的热门',
      style_type: 1,
      cards: [
        { text: '面试被问离职原因怎么答', hot_icon: signUrl('hot'), target: detail(51402) },
        { text: '三十五岁转行的人现在怎么样了', new_icon: signUrl('fresh'), target: detail(51304) },
        { target: detail(51001) },
        { text: '午饭吃什么', target: detail(52103) },
        { text: '食堂今天有红烧肉', target: detail(52121) },
      ],
    },
  },
  {
    style33: {
      title: '正在招人的公司',
      style_type: 2,
      cards: [
        {
          text: '鹿栈数据',
          vice_text: '双休，真的双休',
          hot_icon: signUrl('hot'),
          target: screenRoute('CompanyCircle', { webcid: 301 }),
        },
        { text: '檐下三杯', vice_text: '店长一起选', target: screenRoute('CompanyCircle', { webcid: 303 }) },
        { text: '橘核游戏', vice_text: '作品比简历重要', target: screenRoute('CompanyCircle', { webcid: 309 }) },
        { text: '粟光微电子', vice_text: '校招进行中', target: screenRoute('CompanyCircle', { webcid: 311 }) },
      ],
    },
  },
  {
    style38: {
      rich_text: '你有<dref t=2 cs=#1963FF>前同事</dref>最近换了工作',
      text: '你有前同事最近换了工作',
      rich_text2: '打个招呼，也许下一份内推就在里面',
    },
  },
  { style38: { text: '以上是今天的新内容' } },
]

/**
 * The sign's type is taken from `signUrl`, so a name that it does not accept fails at compile
 * time. Callers that give no target open post 51301, as the circles do; others, such as `style83`,
 * pass their own.
 */
const notice = (sign: Parameters<typeof signUrl>[0], title: string, text: string, target = detail(51301)) => ({
  header: { icon: signUrl(sign), title },
  text,
  target,
})

/** People whom a reader may know. */
const acquaintances = {
  rec_friend: [1017, 1019, 1021, 1023, 1024, 1026, 1027, 1029, 1030, 1032, 1033, 1037].map(id => {
    // `desc` is renamed to `position`, so that field holds employer and position joined, not the
    // position alone. The same number then goes out as `rec_uid` and `id`, and `ktid` is derived
    // from it.
    const { name, avatar, desc: position } = personFields(id)
    return { rec_uid: id, id, ktid: ktidOf(id), name, avatar, position }
  }),
}

/** Cards without a form of their own. */
const plain: FeedItem[] = [
  {
    style73: {
      header: { icon: signUrl('people'), title: '可能认识的人' },
      text: '宋清越、季云舒和更多校友也在栖栖。',
      target: screenRoute('ContactDetail', { uid: 1007 }),
      ...acquaintances,
    },
  },
  { style_circle: notice('topic', '产品经理圈', '本周 132 条新讨论，最热的一条在问“需求能不能退货”。') },
  { style_major_circle: notice('topic', '同专业的人在聊', '计算机专业毕业以后，大家都去了哪里？') },
  { style_job_apply: notice('briefcase', '投递有新进展', '鹿栈数据的“数据产品经理”看过了你的简历。') },
  { style_quick_release: notice('proud', '说说今天的一件小事', '不用很大，比如中午的汤很好喝。') },
  {
    style78: {
      header: { icon: companyUrl(302), title: '盐粒音画' },
      title: '我们搬家了',
      text: '新办公室有大窗户，欢迎老同事回来坐坐。',
      imgs: [picture(52109, 1), picture(52109, 2)],
      target: detail(52109),
    },
  },
  { style83: notice('bell', '你错过的讨论', '昨天有 47 位同行聊了“周报到底写给谁看”。', detail(51324)) },
  { style85: { text: '休息一下：你已经连续看了 20 分钟，窗外也有新内容。' } },
  { style86: notice('rocket', '本月新人榜', '周一诺的第一条动态收到了 38 个赞。', detail(51312)) },
  {
    style88: {
      title: '周末读什么',
      text: '编辑挑了三篇长文，适合配一杯茶。',
      imgs: [picture(51908)],
      target: detail(51908),
    },
  },
  companyQuestion,
  { style61: notice('cake', '好友纪念日', '这个月有 6 位好友入职满一年。') },
  { style65: notice('people', '老同学', '临江理工大学又有校友加入。') },
  { style66: notice('people', '老同事', '你们曾经在同一层楼吃午饭。') },
  { style74: { title: '职场小调查', text: '你的工位上有几样东西不是公司的？', target: detail(52108) } },
  { style76: notice('bell', '直播预告', '今晚八点，何田田带你逛凌晨的批发市场。', detail(51602)) },
  { style77: notice('fire', '城市热议', '杭州的朋友在聊：地铁口的早餐还能便宜多久？') },
]

/** Their ids are those of no post. */
export const furtherCards = [...gathering, ...plain, ...jobQuestions].map(
  (card, index): FeedItem => ({ id: 86001 + index, ...card }),
)
