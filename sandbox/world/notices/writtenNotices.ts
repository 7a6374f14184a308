import type { NoticeComment, NoticeDraft } from './Notice'

const cat: NoticeComment = { id: 5110706, by: 1001, text: '能借我们一只吗？导出按钮那里还缺一只。' }
const layer: NoticeComment = { id: 5100301, by: 1001, text: '对不起，那个活动是我提的。' }
const quarrel: NoticeComment = { id: 5100600, by: 1001, text: '那三天里有两天半在跟我吵架。' }

/** What comes besides the comments under the member's own posts: replies, mentions, anonymous voices. */
export const receivedComments: NoticeDraft[] = [
  {
    type: 1,
    by: [1029],
    post: 51107,
    comment: { id: 5110707, by: 1029, text: '借你一只，会飞的那种。用完记得还，它认家。', pictures: 1 },
    answered: cat,
    ago: 4,
  },
  {
    type: 15,
    by: [1009],
    post: 51006,
    comment: { text: '@林晚 你来说说，到底是谁先拍的桌子？' },
    ago: 26,
  },
  { type: 14, by: [1010], post: 51109, ago: 75 },
  {
    type: 1,
    by: [],
    nickname: '三点半的猫',
    gossip: 71002,
    comment: { text: '想听“怎么把一个需求讲到自己都不想做”。' },
    ago: 130,
  },
  {
    type: 1,
    by: [1008],
    post: 51003,
    comment: {
      text: '没事，我已经原谅你了。顺便说一句，那层浮层的图层名叫“临时勿删”，创建人是你，创建时间是去年双十一的凌晨两点，备注里还写着“明天一定清理”。我截图留念了，打算印在你今年的生日蛋糕上，用最细的那种奶油字。',
    },
    answered: layer,
    ago: 60 * 9,
  },
]

/** One like of each kind, and plain ones. */
export const receivedLikes: NoticeDraft[] = [
  { type: 2, likeKind: 1, by: [1010, 1025, 1008], crowd: 12, post: 51101, ago: 3 },
  { type: 2, likeKind: 2, by: [1022], post: 51113, ago: 18 },
  { type: 10, likeKind: 4, by: [1029, 1031], post: 51107, comment: cat, ago: 42 },
  { type: 2, likeKind: 3, by: [1027], post: 51302, ago: 95 },
  { type: 2, likeKind: 4, by: [1014, 1016], post: 52102, ago: 160 },
  { type: 2, likeKind: 5, by: [1007], post: 51118, ago: 60 * 5 },
  { type: 10, by: [1008], post: 51003, comment: layer, ago: 60 * 8 },
  { type: 2, likeKind: 6, by: [1009], post: 51104, ago: 60 * 20 },
  { type: 2, likeKind: 7, by: [1012], post: 51108, ago: 60 * 26 },
  { type: 2, by: [], nickname: '不加糖', crowd: 1187, gossip: 51307, ago: 60 * 30 },
  { type: 10, likeKind: 1, by: [1009], post: 51006, comment: quarrel, ago: 60 * 50 },
  { type: 2, by: [1003], post: 52102, ago: 60 * 70 },
]

/** What the member sent besides comments under posts. */
export const sentComments: NoticeDraft[] = [
  {
    type: 1,
    by: [1001],
    post: 51101,
    comment: { text: '管饭的话我明天就来，带三个产品经理。' },
    answered: { id: 5110101, by: 1025, text: '欢迎所有产品经理来客服坐一天，管饭。' },
    ago: 50,
  },
  { type: 15, by: [1001], post: 51105, comment: { text: '@宋清越 全称太长了，能不能再起个简称？' }, ago: 60 * 3 },
  { type: 14, by: [1001], post: 51113, ago: 60 * 28 },
]

export const sentCommentLikes: NoticeDraft[] = [
  { type: 10, by: [1001], post: 51101, comment: { id: 5110102, by: 1008, text: '40 像素，改了 11 个文件。' }, ago: 55 },
]

/** Posts that the member follows, with the number of new comments and who wrote them. */
export const followedPosts = [
  { post: 51601, by: [1015, 1037], comments: 4, ago: 200 },
  { post: 51901, by: [1033], comments: 1, ago: 60 * 14 },
  { post: 51801, by: [1014, 1016, 1036], comments: 9, ago: 60 * 40 },
]

/** Questions that somebody wants the member to answer. */
export const invitations = [{ by: 1026, question: '做了很多年产品的人，第一课会给新人讲什么？', ago: 33 }]

/** Who began to follow the member, and how many minutes ago. */
export const newFollowers: [member: number, ago: number][] = [
  [1013, 7],
  [1034, 52],
  [1029, 60 * 6],
  [1022, 60 * 11],
  [1040, 60 * 25],
  [1038, 60 * 49],
  [1020, 60 * 80],
  [1006, 60 * 130],
  [1011, 60 * 200],
  [1017, 60 * 240],
  [1024, 60 * 290],
  [1035, 60 * 400],
]
