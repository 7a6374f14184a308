/*
 * Holds sample props for the cards that gather several posts, links, tags or people, and for plain
 * notices. `of` wraps a block for cards that take data, `plain` for those that take feedData and
 * position; a block in the wrong wrapper would not reach its card. One set of made-up posts feeds
 * the post cards, the slides and the people.
 */
import { samplesOf } from '@/components/sample/Samples'
import { CarouselFeedCard } from '@/page/content/feed/cards/content/CarouselFeedCard'
import { InterestTagCard } from '@/page/content/feed/cards/content/InterestTagCard'
import { MultiPostFeedCard } from '@/page/content/feed/cards/content/MultiPostFeedCard'
import { NoticeLineCard } from '@/page/content/feed/cards/content/NoticeLineCard'
import { PlainBlockCard } from '@/page/content/feed/cards/content/PlainBlockCard'
import { Style33Card } from '@/page/content/feed/cards/content/Style33Card'
import { RecFriendsCard } from '@/page/content/feed/cards/social/RecFriendsCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const target = 'vornkelto://rct?component=FeedDetailPage&id=51107'
const sign = (name: string) => `/api/pictures/sign/${name}.svg`
const picture = (number: number) => ({ url: `/api/pictures/post/51107/${number}.svg`, w: 1200, h: 900 })
const common = { unwill_v2: { items: [{ text: '不感兴趣', type: 1 }] } }
/**
 * The block is spread last, so an id or a common in it would replace the shared ones.
 */
const of = (block: FeedItem) => ({ data: { id: 86001, common, ...block } })

/**
 * Picture numbers start at 1, so 4 gives 1.svg to 4.svg; 0 gives an empty list, not a missing one.
 */
const post = (author: number, title: string, text: string, pictures: number) => ({
  header: { icon: `/api/pictures/avatar/${author}.svg`, title, desc: '海岸云 · 后端工程师' },
  text,
  imgs: Array.from({ length: pictures }, (_, index) => picture(index + 1)),
  target,
})
/**
 * The picture counts 1, 0, 4 and 2 differ on purpose of layout: none, one and several stand side
 * by side. With a default_show_count of 2, two posts wait behind the button; slice(2) gives the
 * last two alone.
 */
const cards = [
  post(1001, '林晓雨', '今天修了一个“按钮偶尔点不动”的问题，查了六个小时。最后发现是我自己三年前写的。', 1),
  post(1008, '周砚', '带新人半年，最大的进步是学会了闭嘴。', 0),
  post(1037, '纪南星', '凌晨三点的批发市场，今天的行情：小白菜涨了两毛，老板娘的心情涨了一块。', 4),
  post(1025, '夏知秋', '客服夜班，接到一通电话，阿姨问包裹到哪里了。我说到了，她说那你陪我聊会儿。', 2),
]

/**
 * The same names and faces as in the posts. rec_uid is the place in the list, from 0 to 3, not the
 * author's number.
 */
const acquaintances = {
  rec_friend: cards.map(({ header: { icon, title } }, place) => ({ rec_uid: place, name: title, avatar: icon })),
}

/**
 * The place decides the icons: 0, 2 and 4 get the hot one, 1 and 4 the new one, so the last link
 * has both and the fourth neither. The empty text keeps its place in the two columns; the sample
 * in one row filters it out.
 */
const links = [
  '面试被问离职原因怎么答',
  '三十五岁转行的人现在怎么样了',
  '',
  '午饭吃什么',
  '第一份工作要不要看重钱',
].map((text, index) => ({
  text,
  vice_text: '1.2万人在看',
  hot_icon: index % 2 ? undefined : sign('hot'),
  new_icon: index === 1 || index === 4 ? sign('fresh') : undefined,
  target,
}))

/**
 * The counterpart of `of` for cards that are given their place in the list too.
 */
const plain = (block: FeedItem) => ({ feedData: { id: 86009, common, ...block }, position: 0 })

/**
 * Several cards appear with a full block and with a sparse one: slides without cards, a notice in
 * one line or two, and people either as a rec_friend list or as a bare text with a target.
 */
export default [
  samplesOf(MultiPostFeedCard, {
    有标题还有余下: of({
      style25: {
        header: { icon: sign('fire'), text: '大家正在聊：加班到几点算晚', target },
        cards,
        default_show_count: 2,
      },
    }),
    只有说明: of({ style25: { note: { icon: sign('people'), text: '同事们最近写了什么' }, cards: cards.slice(2) } }),
  }),
  samplesOf(CarouselFeedCard, {
    轮流: of({ style26: { title: '编辑精选', icon: sign('bell'), target, cards } }),
    没有卡片: of({ style26: { title: '编辑精选', target } }),
  }),
  samplesOf(InterestTagCard, {
    四个标签: of({
      style32: {
        title: '你对哪些内容感兴趣？',
        tags: ['职场新人', '产品与设计', '开店的人', '外星人求职'].map((text, index) => ({ text, tag_id: index + 1 })),
      },
    }),
  }),
  samplesOf(Style33Card, {
    两列: of({ style33: { title: '今天的热门', style_type: 1, cards: links } }),
    横排: of({ style33: { title: '今天的热门', style_type: 2, cards: links.filter(({ text }) => text) } }),
  }),
  samplesOf(NoticeLineCard, {
    一行: of({ style38: { text: '以上是今天的新内容' } }),
    两行: of({
      style38: { rich_text: '你有 <dref t=2 cs=#1963FF>3 位前同事</dref>最近换了工作', rich_text2: '打个招呼吧' },
    }),
  }),
  samplesOf(PlainBlockCard, {
    通知: plain({
      style_circle: { header: { icon: sign('topic'), title: '产品经理圈' }, text: '本周 132 条新讨论。', target },
    }),
    有图: plain({
      style78: {
        title: '我们搬家了',
        text: '新办公室有大窗户，欢迎回来坐坐。',
        imgs: [picture(1), picture(2)],
        target,
      },
    }),
    一句话: plain({ style85: { text: '休息一下：你已经连续看了 20 分钟，窗外也有新内容。' } }),
  }),
  samplesOf(RecFriendsCard, {
    平常: plain({ style73: acquaintances }),
    旧的接口: plain({ style73: { text: '纪南星和另外 5 位校友也在栖栖。', target } }),
  }),
]
