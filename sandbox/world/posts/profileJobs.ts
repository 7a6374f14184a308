import type { Topic } from './Draft'

/** Positions that a shop manager posts. They stand on her profile alone. */
export const profileJobs: Topic = {
  firstId: 54001,
  remarks: ['离我家就两站路！', '可以带猫来上班吗？', '已经转给表妹了。'],
  posts: [
    { by: 1012, text: '玉林店招晚班伙伴两位，包晚饭，可以带作业来写。', pictures: ['tea'], likes: 12 },
    { by: 1012, text: '招一位储备店长。会排班、会算账，更要会在下雨天多备二十把伞。', likes: 31 },
    { by: 1012, text: '周末兼职，只要两个条件：笑得出来，起得来。', likes: 8 },
  ],
}
