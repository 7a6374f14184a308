import type { GossipGroup } from './GossipDraft'
import { interns } from './interns'

const theme = 75001

const colleagues = { id: 3020, company: 302, title: '盐粒音画同事圈' }

/** Colleagues score the lunches around the office: a theme, and a post for each place. */
const lunches: GossipGroup = {
  firstId: theme,
  circle: colleagues,
  posts: [
    {
      name: '饭点侦察员',
      title: '公司走路十分钟以内的午饭，值几分？',
      text: '只打分，不吵架。五分是“下雨也要去”，一分是“下雨天外卖都不想点”。',
      pictures: ['lunch'],
      likes: 57,
      comments: 1,
      isTheme: true,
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
      name: '爱喝美式的鲸鱼',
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

const rooms = 75101
const roomNames = [
  ...['海盐', '焦糖', '薄荷', '话梅', '陈皮', '桂花', '芝麻', '花椒', '豆蔻', '茴香', '丁香', '肉桂', '甘草'],
  ...['紫苏', '香茅', '罗勒', '百里香', '迷迭香', '小豆蔻', '胡椒', '孜然', '姜黄', '月桂', '八角', '山楂'],
]

/** One theme with a long list under it, and one that waits for its first. */
const office: GossipGroup = {
  firstId: rooms,
  circle: colleagues,
  posts: [
    {
      name: '会议室漫游者',
      title: '公司的会议室，哪间最好用？',
      text: '投影、空调、隔音，以及会不会被下一场的人敲门。',
      likes: 23,
      comments: 0,
      isTheme: true,
    },
    ...roomNames.map(name => ({
      name: '会议室漫游者',
      title: `${name}会议室`,
      text: '',
      likes: 1,
      comments: 0,
      theme: rooms,
    })),
    { name: '靠窗第二排', title: '楼下的咖啡，谁家最提神？', text: '', likes: 4, comments: 0, isTheme: true },
  ],
}

/** In a circle that some members have left: they may look, and add nothing. */
const former: GossipGroup = {
  firstId: 75201,
  circle: { id: 3030, company: 303, title: '檐下三杯同事圈' },
  posts: [
    { name: '收杯子的人', title: '历年季度新品，值几分？', text: '', likes: 9, comments: 0, isTheme: true },
    { name: '收杯子的人', title: '桂花酒酿拿铁', text: '', likes: 3, comments: 0, theme: 75201 },
  ],
}

/** Under a theme among the posts of the interns. */
const canteens: GossipGroup = {
  firstId: 73091,
  circle: interns.circle,
  posts: [
    { name: '茶水间常驻', title: '檐下三杯的食堂', text: '', likes: 9, comments: 0, theme: 73005 },
    { name: '茶水间常驻', title: '粟光微电子的食堂', text: '', likes: 7, comments: 0, theme: 73005 },
    { name: '茶水间常驻', title: '苔藓出行的食堂', text: '', likes: 6, comments: 0, theme: 73005 },
  ],
}

export const scorings = [lunches, office, former, canteens]
