import type { GossipGroup } from './GossipDraft'

/** Those who went to the same school. */
export const alumni: GossipGroup[] = [
  {
    firstId: 73301,
    circle: { id: 9101, title: '临江理工大学校友圈' },
    posts: [
      {
        name: '东门豆浆',
        text: '东门那家豆浆店还开着，老板还记得我大四那年欠的两块五。我说转给你，他说不用，下次带同学来。',
        pictures: ['tea'],
        likes: 812,
        comments: 96,
      },
      {
        name: '机房常客',
        title: '学弟学妹问：第一份工作选大组还是小组？',
        text: '去年我也问过这个问题。\n\n大组教我怎么写文档，小组教我怎么没有文档也活下来。现在两样都用得上。',
        likes: 340,
        comments: 71,
      },
      {
        name: '二食堂阿姨的粉丝',
        text: '公司楼下新开的面馆，味道像二食堂三号窗口。进去一问，老板娘就是三号窗口。',
        pictures: ['coffee', 'dusk'],
        likes: 1904,
        comments: 188,
      },
      {
        name: '还在学校的师兄',
        text: '实验室招毕业三年内的校友回来做一次分享，讲什么都行，讲怎么辞职也行。',
        likes: 66,
        comments: 24,
      },
    ],
  },
  {
    firstId: 73401,
    circle: { id: 9102, title: '东滩大学校友圈' },
    posts: [
      {
        name: '潮汐表',
        text: '东滩的人都会看潮汐表。现在做供应链，发现仓库也有潮汐，只是没有表。',
        pictures: ['sea'],
        likes: 233,
        comments: 19,
      },
      {
        name: '观鸟社最后一任社长',
        text: '在通勤地铁上认出一位校友，因为他包上挂着观鸟社的哨子。我们都没有吹。',
        likes: 1207,
        comments: 82,
      },
    ],
  },
]
