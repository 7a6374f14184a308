export interface Right {
  id: number
  name: string
  /** As the server sends it: one of them as a text. */
  level: number | string
  desc: string
  rules: string[]
  /** What is to be done before it can be opened, beside the level. */
  condition?: string
}

export const creatorRights: Right[] = [
  {
    id: 1,
    name: '内容流量包',
    level: 1,
    desc: '让好内容被更多人看到',
    rules: ['每周一发放，等级越高数量越多', '用在 24 小时内发布的内容上'],
  },
  { id: 2, name: '作者标识', level: 0, desc: '名字旁边的一支小笔', rules: ['在动态、评论和主页上都能看到'] },
  {
    id: 5,
    name: '数据周报',
    level: 1,
    desc: '每周一早上，上周的内容怎么样',
    rules: ['阅读、互动和涨粉一次看完', '可以随时关闭'],
  },
  {
    id: 6,
    name: '收益分成',
    level: 3,
    desc: '内容带来的收入，你也有一份',
    rules: ['按月结算，进入红包钱包'],
    condition: '完成实名认证',
  },
  {
    id: 7,
    name: '专属客服',
    level: 4,
    desc: '有事直接找到人',
    rules: ['工作日九点到二十一点在线'],
  },
  { id: 8, name: '活动优先报名', level: '2', desc: '线下活动提前一天开放报名', rules: ['名额有限，先到先得'] },
  {
    id: 11,
    name: '匿名券',
    level: 2,
    desc: '在同事圈里换一个昵称说话',
    rules: ['每月发放 2 张', '每张可以发布一条内容'],
  },
  {
    id: 12,
    name: '内推服务',
    level: 2,
    desc: '在你的内容下面展示所在公司的职位',
    rules: ['有人投递时会收到通知', '可以随时在设置里关闭'],
  },
]
