import type { GossipGroup } from './GossipDraft'

/** What people from outside say of a company, by the company's number. */
export const outsiders: readonly (GossipGroup & { about: number })[] = [
  {
    about: 302,
    firstId: 78101,
    posts: [
      {
        name: '投过三次简历',
        text: '面过盐粒音画，一面聊作品，二面聊作品，三面问我猫叫什么。没过，但面试官后来给我的片子点了赞。',
        likes: 268,
        comments: 47,
      },
      {
        name: '隔壁楼的同行',
        text: '和他们抢过同一个客户。他们报价比我们高，交片比我们早两天。输得服气，就是想知道晚上谁在加班。',
        likes: 512,
        comments: 93,
        pictures: ['code'],
      },
      {
        name: '外卖只送到前台',
        text: '每次送到六楼，前台都会问一句“吃了没”。送了两年外卖，只有这一家。',
        likes: 1830,
        comments: 206,
      },
      {
        name: '准备换工作的调色师',
        text: '有人了解他们的后期组吗？想知道项目是固定跟一个，还是哪里缺人去哪里。',
        likes: 41,
        comments: 28,
      },
    ],
  },
  {
    about: 303,
    firstId: 78201,
    posts: [
      {
        name: '每天路过',
        text: '檐下三杯开到我们楼下之后，下午三点的会议都改成了“边走边说”。',
        likes: 176,
        comments: 22,
        pictures: ['coffee'],
      },
    ],
  },
]
