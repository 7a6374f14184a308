import type { GossipGroup } from './GossipDraft'

const theme = 75001

/** Colleagues score the lunches around the office: a theme, and a post for each place. */
export const scorings: GossipGroup = {
  firstId: theme,
  circle: { id: 3020, company: 302, title: '盐粒音画同事圈' },
  posts: [
    {
      name: '饭点侦察员',
      title: '公司走路十分钟以内的午饭，值几分？',
      text: '只打分，不吵架。五分是“下雨也要去”，一分是“下雨天外卖都不想点”。',
      pictures: ['lunch'],
      likes: 57,
      comments: 1,
    },
    {
      name: '饭点侦察员',
      title: '巷口牛肉面',
      text: '加面免费，加肉看老板心情。',
      pictures: ['lunch'],
      likes: 31,
      comments: 4,
      theme,
    },
    { name: '饭点侦察员', title: '二楼食堂', text: '', pictures: ['market'], likes: 12, comments: 3, theme },
    // Nobody has been there yet.
    {
      name: '不想排队',
      by: 1001,
      title: '新开的那家轻食',
      text: '',
      pictures: ['plants'],
      likes: 2,
      comments: 0,
      theme,
    },
  ],
}
