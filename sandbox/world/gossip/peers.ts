import type { GossipGroup } from './GossipDraft'

/** People of one profession, wherever they work. */
export const peers: GossipGroup[] = [
  {
    firstId: 72001,
    circle: { id: 9001, title: '产品经理圈' },
    posts: [
      {
        name: '需求粉碎机',
        text: '研发说“这个做不了”，分三种：真做不了、现在做不了、不想和你做。入行五年，我终于能听出语气的区别。',
        likes: 1902,
        comments: 233,
        topics: ['沟通'],
      },
      {
        name: '竞品分析师',
        text: '今天的工作：打开竞品，截图，写“体验流畅”，关掉竞品，打开自己的产品，沉默。',
        pictures: ['wireframe'],
        likes: 3077,
        comments: 198,
      },
      {
        name: '转岗中',
        title: '运营转产品，作品集放什么？',
        text: '做了三年运营，写过活动方案、拉过数据、给产品提过四十多条需求（上线了九条）。\n\n想知道面试官更愿意看：一个完整的小项目，还是九条需求各自的前后对比？',
        likes: 154,
        comments: 61,
        state: { is_job_qa: true },
      },
    ],
  },
  {
    firstId: 72101,
    circle: { id: 9002, title: '程序员圈' },
    posts: [
      {
        name: '空指针先生',
        text: '代码评审，留言“这里为什么要 sleep 3 秒？”。\n作者回复：“你删掉试试。”\n删了。线上挂了。\n又加回来了，改成了 4 秒，以示尊重。',
        likes: 12088,
        comments: 907,
        topics: ['祖传代码'],
      },
      {
        name: '周五不发版',
        text: '转一个兄弟公司的故事，看完把发布时间改到了周二。',
        likes: 820,
        comments: 76,
        state: {
          shared_gossip: {
            id: 72101,
            egid: 'e72101',
            author_info: { name: '空指针先生' },
            text: '代码评审，留言“这里为什么要 sleep 3 秒？”。作者回复：“你删掉试试。”',
          },
        },
      },
      {
        name: '嵌入式老陈',
        text: '整理了一份面试时常被问到的通信协议笔记，七页，手写的，字不好看但是都对。需要的自取。',
        pictures: ['notes', 'books', 'chip'],
        likes: 2260,
        comments: 512,
        state: { file: '通信协议手写笔记.pdf' },
      },
      {
        name: '远程办公第三年',
        text: '猫踩了一下键盘，提交信息变成“fffffffix”。CI 过了。它现在是我们组通过率最高的。',
        pictures: ['desk'],
        likes: 8421,
        comments: 366,
      },
    ],
  },
  {
    firstId: 72201,
    circle: { id: 9003, title: '人力资源圈' },
    posts: [
      {
        name: '简历已读八百份',
        text: '今天看到一份简历，自我评价写的是“能吃苦，但希望不用”。约面试了。',
        likes: 17540,
        comments: 1011,
      },
      {
        name: '入职材料第七项',
        text: '新规下来了，试用期的几处口径有变化。官方解读放在下面，同行们周末辛苦。',
        likes: 640,
        comments: 85,
        state: {
          news_gossip: {
            title: '劳动合同试用期约定：七个常见误区',
            target: 'https://web.kelto.example/news/1187',
          },
        },
      },
      {
        name: '匿名用户',
        text: '裁员名单是我做的。名单上第十二个，是教我用表格的人。',
        likes: 24871,
        comments: 3002,
        state: { is_freeze: 1, suspicious_text: '本帖仅限实名讨论', short_suspicious_text: '本帖仅限实名讨论' },
      },
    ],
  },
]
