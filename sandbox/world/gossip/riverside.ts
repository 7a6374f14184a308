import type { GossipGroup } from './GossipDraft'

/** People of several companies whose offices lie side by side. */
export const riverside: GossipGroup = {
  firstId: 73201,
  circle: { id: 10001, title: '滨江上班圈', combined: 'city' },
  posts: [
    {
      name: '每天坐早班船',
      text: '早上七点四十的轮渡，甲板上全是对着电脑改周报的人。江风很大，周报很长。',
      likes: 864,
      comments: 77,
    },
    {
      name: '三号楼电梯口',
      text: '有没有人知道园区哪家面馆十点半以后还开门？不想再吃便利店了。',
      likes: 45,
      comments: 38,
    },
    {
      name: '隔壁楼的灯',
      text: '加班到十一点，抬头发现对面楼同一层也亮着。挥了挥手，对面也挥了挥手。',
      pictures: ['dusk'],
      likes: 3120,
      comments: 204,
    },
  ],
}
