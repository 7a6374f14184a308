/*
 * Drafts of news about people, each with a `card` function that turns the post into one of seven
 * styles. Some cards reuse the header or text of the post's own block, others ignore it and name a
 * person through `personFields`. Within a style, entries differ in how many fields they fill, so
 * that full and sparse cards both occur.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import { companyUrl, pictureUrl, signUrl } from '../../../api/pictures/urls'
import type { Topic } from '../Draft'
import { personFields } from './personFields'

/**
 * Shared by the new job and the promotion, so a change reaches both posts.
 */
const quick = ['恭喜恭喜！', '太好了[赞]', '请客吗？', '抱抱']

/** What friends are up to: moods, moves, birthdays. Each is a post that others can like and answer. */
export const friendNews: Topic = {
  firstId: 53001,
  remarks: ['看到了，替你高兴。', '同款心情。', '周末出来坐坐。', '加油！', '好久没见了。'],
  posts: [
    {
      by: 1008,
      text: '周五写的代码，周一再后悔。',
      likes: 23,
      comments: [[1010, '设计稿也是。']],
      quick: ['摸摸头', '我也是', '喝奶茶吗？'],
      // Header, text and `copy_text` all come from the post's own block, and only mood and title
      // are added.
      card: ({ header, text, copy_text }) => ({
        style53: { header, copy_text, text, mood: { url: signUrl('tired') }, title: '今天的电量：12%' },
      }),
    },
    {
      by: 1039,
      text: '想听听大家的意见',
      likes: 8,
      // The post has a text, but this card leaves it out and shows only mood and title.
      card: ({ header }) => ({
        style53: { header, mood: { url: signUrl('thinking') }, title: '接不接这本八百页的书？' },
      }),
    },
    {
      by: 1001,
      text: '新版导出按钮上线第一天，客服说今天电话很安静。',
      likes: 31,
      comments: [[1025, '安静得我以为电话坏了。']],
      // Here `copy_text` is set from the text itself, not taken from the block.
      card: ({ header, text }) => ({
        style53: { header, text, copy_text: text, mood: { url: signUrl('proud') }, title: '小小得意一下' },
      }),
    },
    {
      by: 1009,
      text: '换了新工作',
      likes: 46,
      comments: [
        [1008, '以后谁陪我吃食堂？'],
        [1010, '工位上的仙人掌归我了。'],
      ],
      quick,
      // All three fields are filled: a heading, the person and the news. The number 1009 stands
      // twice, as `fuid` and as the person looked up, and both must name the post's author.
      card: () => ({
        style63: {
          header_field: { icon: signUrl('briefcase'), name: '你的好友有新动向' },
          avatar_field: {
            fuid: 1009,
            ...personFields(1009),
            name_sub_str: '换了新岗位',
            vip: { mem_id: 0, mem_st: 0 },
          },
          body_field: { theme_line: '算法工程师 → 算法组长', theme_sub_line: '在盐粒音画的第 4 年' },
        },
      }),
    },
    {
      by: 1025,
      text: '生日',
      likes: 12,
      // The same style with the person alone, without heading or body.
      card: () => ({ style63: { avatar_field: { fuid: 1025, ...personFields(1025), name_sub_str: '今天生日' } } }),
    },
    {
      by: 1010,
      text: '入职满五年',
      likes: 88,
      comments: [[1001, '五年里你说过最多的话是“再改一稿”。']],
      quick: ['五年快乐！', '下一个五年也请多关照', '老员工请客'],
      // `personFields` brings a `target` to the person's page, which stays on the card, while the
      // button opens a post. Its id 53006 is `firstId` plus five, the place of this draft in the
      // list; moving drafts about would undo that match.
      card: () => ({
        style56: {
          icon: signUrl('cake'),
          ...personFields(1010),
          title: '杜若在盐粒音画满五年了',
          text: '五年，42 个组件，和数不清的“再改一稿”。',
          sub_text: '和 26 位同事一起送上祝福',
          button: { text: '送祝福', target: screenRoute('FeedDetailPage', { id: 53006 }) },
        },
      }),
    },
    { by: 1016, text: '更新了履历', likes: 3, card: () => ({ style56: { title: '纪南星更新了工作经历' } }) },
    {
      by: 1005,
      text: '三位好友更新了履历',
      likes: 5,
      // `target` must stand after `personFields`, whose own one would otherwise win. The card and
      // its button then open the same page.
      card: () => ({
        style57: {
          icon: signUrl('people'),
          ...personFields(1005),
          title: '3 位好友更新了履历',
          text: '陈述白、纪南星和孔最最近有变化，去打个招呼吧。',
          target: screenRoute('ContactDetail', { uid: 1005 }),
          button: { text: '去看看', target: screenRoute('ContactDetail', { uid: 1005 }) },
        },
      }),
    },
    { by: 1040, text: '来过', likes: 1, card: () => ({ style57: { title: '孔最来过你的主页' } }) },
    {
      by: 1027,
      text: '周四晚上八点开讲',
      likes: 19,
      // The card keeps the `target` from `personFields`, and the button has one of its own.
      card: () => ({
        style64: {
          icon: signUrl('bell'),
          ...personFields(1027),
          title: '郑百川今晚八点开讲',
          text: '《怎么在会上说“我不同意”》，还有 214 人在等。',
          button: { text: '预约', target: screenRoute('ContactDetail', { uid: 1027 }) },
        },
      }),
    },
    {
      by: 1022,
      text: '在圣保罗的飞机上认识的，聊了九个小时',
      likes: 27,
      // The header is that of the author, 1022, while the inner card presents somebody else, 1039.
      // Both zeros of `mem_id` and `mem_st` lie directly on that card, not in a `vip` object as in
      // `style63`.
      card: ({ header, text }) => ({
        style80: {
          header,
          text,
          note: { icon: signUrl('people'), text: '你们有 4 位共同好友' },
          d1_card: {
            uid: 1039,
            trackable_token: 'track-1039',
            ...personFields(1039),
            mem_id: 0,
            mem_st: 0,
            relation: ['校友', '都做过海外业务'],
          },
        },
      }),
    },
    {
      by: 1037,
      text: '添加了新的好友',
      likes: 2,
      // The least of this style: no text, note, token or relations.
      card: ({ header }) => ({ style80: { header, d1_card: { uid: 1038, ...personFields(1038) } } }),
    },
    {
      by: 1012,
      text: '从店员到店长，用了三年零四个月',
      likes: 130,
      comments: [[1011, '面试那天她第一个擦了桌子。']],
      quick,
      // The header is not used: title and person stand in its place. The background is the first
      // picture of post 51601, which is another post.
      card: ({ text }) => ({
        style4: {
          icon: signUrl('rocket'),
          title: '程可升职了',
          ...personFields(1012),
          text,
          card_bg: pictureUrl(51601, 1),
        },
      }),
    },
    {
      by: 1024,
      text: '新的城市，旧的键盘',
      likes: 17,
      // `name_sub_str` adds a line of its own and leaves the `desc` from `personFields` as it is.
      card: ({ text }) => ({
        style4: {
          icon: signUrl('briefcase'),
          title: '田禾换了城市',
          ...personFields(1024),
          name_sub_str: '现在在武汉',
          text,
        },
      }),
    },
    {
      by: 1023,
      text: '入职石墩子供应链 10 周年',
      likes: 402,
      comments: [[1025, '他到现在还会自己去搬第一箱。']],
      quick: ['十年快乐！', '向您学习', '石墩子有你真好'],
      // The company's icon and link are both made from 307, so they must change together, and the
      // name, written by hand, with them.
      card: ({ text }) => ({
        style4: {
          icon: signUrl('cake'),
          title: '工作纪念日',
          ...personFields(1023),
          text,
          company_icon: companyUrl(307),
          company_name: '石墩子供应链',
          company_target: screenRoute('CompanyCircle', { webcid: 307 }),
        },
      }),
    },
    { by: 1014, text: '换了一张新头像', likes: 0, card: ({ text }) => ({ style4: { ...personFields(1014), text } }) },
  ],
}
