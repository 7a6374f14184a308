/*
 * Two topics of posts, each a list of drafts with a `firstId` and no shared remarks. The comments
 * under articles come in two shapes, a pair of member and text or an object that can also carry
 * likes and answers, and the first article mixes a long generated run with a few written by hand.
 */
import type { Topic } from './Draft'

/**
 * Handed out in turn by index modulo four, so the fifth generated comment repeats the first
 * remark.
 */
const shortRemarks = ['收藏了，周末再读一遍。', '这段我抄在本子上了。', '道理很直，做到很难。', '转给我们组长看看。']

/**
 * Authors run from 1005 to 1034 and then start over: index 30 is 1005 again, index 55 is 1030. The
 * running number in the text keeps comments by the same member apart.
 */
const listened = Array.from({ length: 56 }, (_, index) => ({
  by: 1005 + (index % 30),
  text: `第 ${index + 1} 次读，${shortRemarks[index % shortRemarks.length]}`,
}))

/** Articles and columns, as posts: what lists show of them. Their whole text lies in `articleTexts`. */
export const articles: Topic = {
  firstId: 53901,
  remarks: [],
  posts: [
    {
      by: 1023,
      title: '把仓库搬进会议室：一次失败的数字化，和它教会我的七件事',
      text: '系统上线第一天，我们发出了平时四成的货。后来我才明白，先要搬进会议室的不是屏幕，是地垫。',
      pictures: ['warehouse', 'meeting', 'boxes'],
      likes: 1280,
      comments: [
        ...listened,
        {
          by: 1024,
          text: '第四件事是我当年没想明白的。',
          likes: 12,
          answers: [{ by: 1023, text: '我也是第二年才明白。' }],
        },
        { by: 1025, text: '上线那天我接了三百个电话。', likes: 26 },
        { by: 1001, text: '想请您来我们这儿讲一次。', answers: [{ by: 1023, text: '管饭就来。' }] },
      ],
    },
    { by: 1026, title: '好课是删出来的', text: '讲义从九十页删到十二页，学生第一次做完了作业。', likes: 9 },
    {
      by: 1032,
      title: '咨询顾问的第一百个周一',
      text: '客户不是想听答案，是想知道自己没有问错。',
      pictures: ['notes'],
      likes: 96,
      comments: [
        [1033, '第一百个周一，第一百杯美式。'],
        [1004, '做乙方的都懂。'],
        [1001, '下一篇什么时候？'],
      ],
    },
    {
      by: 1001,
      title: '需求评审之前，我会先画一张很丑的图',
      text: '丑图没有人舍不得改。',
      pictures: ['wireframe'],
      likes: 41,
      comments: [[1010, '就是这么画丑的。']],
    },
    {
      by: 1019,
      title: '签合同前的十分钟：一份给非法务同事的检查单',
      text: '先看违约责任，再看付款，最后才看价格。',
      likes: 233,
      comments: [
        [1018, '救了我两次。'],
        [1017, '建议贴在每个销售的屏幕上。'],
      ],
    },
  ],
}

/** What members have written about articles. */
export const opinions: Topic = {
  firstId: 53951,
  remarks: [],
  posts: [
    { by: 1006, text: '运维也一样：告警不会自己变少，得去机房站着。', likes: 18 },
    { by: 1029, text: '做游戏的说一句，玩家也不走报表。', likes: 7 },
    { by: 1012, text: '', pictures: ['tea'], likes: 3 },
  ],
}
