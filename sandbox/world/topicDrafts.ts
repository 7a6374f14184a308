/** A topic as it is written down. Anonymous posts that name it stand in it by themselves. */
export interface TopicDraft {
  id: number
  name: string
  desc: string
  /** Real-name and anonymous posts, the best first. */
  feeds?: number[]
  gossips?: number[]
  /** Who made it, if a sample person did. */
  by?: number
  /** That person also looks after its posts. */
  isHosted?: boolean
  /** Its creator has asked ten thousand members to take part. */
  isInvited?: boolean
  /** It waits to be looked through. */
  isInReview?: boolean
  /** The company in whose circle it lies, and whether only its people may look. */
  company?: number
  isPrivate?: boolean
  /** The general circle to which it belongs. */
  circle?: { id: number; name: string }
  /** The sample people who follow it. */
  followers?: number[]
  /** How many companies the people who take part come from. */
  companies?: number
  kind?: 'money' | 'ai' | 'campaign'
  /** A post that somebody has paid for. */
  promoted?: number
  summary?: string[]
}

const from = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index)

export const topicDrafts: TopicDraft[] = [
  {
    id: 22,
    name: '转行',
    desc: '从哪里来，到哪里去，中间瘦了几斤',
    feeds: [51304, 52001, 51406, 52009, 51317],
    companies: 8,
  },
  {
    id: 7,
    name: '一线见闻',
    desc: '门店、仓库、路上和夜里，你看见了什么',
    feeds: [...from(51801, 12), ...from(51601, 12), 51103, 51207],
    followers: [1001, 1011, 1023],
    companies: 7,
    summary: [
      '一线的人先说结果：包裹到了没有，车能不能骑走，客人下次还来不来。',
      '最常被提到的帮手是同事。最常被提到的麻烦是天气。',
      '有人把夜班叫“提前看见明天”，获得了最多的赞。',
    ],
  },
  {
    id: 15,
    name: '做减法',
    desc: '删掉的功能、会议和形容词，都可以放进来',
    feeds: [51001, 51701, 51915, 52002, 51101, 51107, 51201, 51208, 51211, 51108, 51105, 51302, 51504, 51913, 51909],
    followers: [1001, 1005, 1026],
    companies: 6,
    circle: { id: 9001, name: '产品经理圈' },
  },
  {
    id: 12,
    name: '技术债还债日',
    desc: '今天不写新功能，只还旧账',
    feeds: [51001, 51008, 51017, 51010, 51005, 51018],
    companies: 4,
    circle: { id: 9002, name: '程序员圈' },
  },
  { id: 21, name: '三十五岁', desc: '一个数字而已，聊聊它带来的事', feeds: [51304, 51309, 51315, 51306, 51317] },
  {
    id: 31,
    name: '晒晒你的第一笔奖金',
    desc: '讲讲它是怎么来的，又是怎么没的',
    feeds: [51505, 52110, 51510],
    gossips: [51306],
    companies: 3,
    kind: 'money',
    promoted: 52110,
  },
  {
    id: 32,
    name: '和 AI 做同事',
    desc: '它帮了什么忙，又添了什么乱',
    gossips: from(74001, 14),
    companies: 5,
    kind: 'ai',
    summary: ['写周报、排路线和认字，它已经很熟练。', '道歉说得太快，是大家最常笑它的地方。'],
  },
  {
    id: 33,
    name: '每天一句工作笔记',
    desc: '连续写二十一天，看看会发生什么',
    feeds: [52102, 52011, 52006, 51211, 51308, 51511],
    followers: [1001],
    kind: 'campaign',
  },
  {
    id: 34,
    name: '三楼的咖啡机今天好了吗',
    desc: '盐粒音画的同事请在这里报到',
    gossips: [71001, 71002, 71003, 71005],
    company: 302,
  },
  {
    id: 35,
    name: '组织架构调整之后',
    desc: '只给鹿栈数据的同事看',
    gossips: [71101, 71102, 71103],
    company: 301,
    isPrivate: true,
  },
  { id: 36, name: '产品日常', desc: '需求、评审，和评审之后的需求', feeds: [51104, 51109, 51118], companies: 2 },
  { id: 37, name: '祖传代码', desc: '谁也不敢动的那一段', feeds: [51404, 51003], followers: [1001] },
  { id: 38, name: '绩效季', desc: '写给自己的悼词，或者情书', feeds: [51321, 51324] },
  { id: 39, name: '裸辞之后', desc: '第一个星期像放假，后来呢', feeds: [51323] },
  { id: 40, name: '实习日记', desc: '工牌是新的，问题也是新的', feeds: [51312, 52107] },
  {
    id: 41,
    name: '产品经理的深夜复盘',
    desc: '白天没说出口的话，写在这里',
    feeds: [51113, 51108, 51102, 51116, 51111],
    by: 1001,
    isHosted: true,
    companies: 2,
  },
  { id: 42, name: '给下属写反馈的三种写法', desc: '说清楚，也说得出口', feeds: [51302, 51310], by: 1001 },
  {
    id: 43,
    name: '把会开短',
    desc: '站着开、走着开，或者不开',
    feeds: [52104, 51313, 51316, 52117],
    by: 1001,
    isInvited: true,
  },
  { id: 44, name: '第一次做产品负责人', desc: '没有人教过的那些事', by: 1001, isInReview: true },
  {
    id: 46,
    name: '周五分享会想听什么',
    desc: '三楼大会议室，自带椅子',
    gossips: [71002, 71003],
    by: 1001,
    company: 302,
  },
  { id: 47, name: '时间轴的一百个小毛病', desc: '看到就写，写了就改', by: 1001, company: 302, isInReview: true },
  { id: 45, name: '雨天的工位', desc: '伞架、热饮，和迟到的理由', by: 1020 },
]
