/*
 * Supplies the fixed posts of one gossip group about AI at work, chosen so that pictures come in
 * very different proportions. A post may have pictures with a shape, pictures without one, or no
 * pictures at all, and title is optional as well, so between them the entries cover these
 * combinations. The three shared shapes are each used by two posts, and two further posts write
 * their own pair inline. A shape belongs to the post and not to a single picture: the post with
 * both charts and notes has just one.
 */
import type { GossipGroup } from './GossipDraft'

/**
 * A pair of width and height, here one to three. The const assertion keeps it a readonly pair of
 * exact length; without it the type would widen to number[], which no longer says that there are
 * two values.
 */
const tall = [600, 1800] as const
/**
 * The same two numbers in reverse order, three to one, so only the order tells this shape from the
 * tall one.
 */
const wide = [1800, 600] as const
const square = [1200, 1200] as const

/** What people do with clever machines at work, with pictures of all shapes. */
export const trends: GossipGroup = {
  firstId: 74001,
  circle: { id: 9010, title: 'AI 见闻圈' },
  posts: [
    {
      name: '提示词学徒',
      title: '让它写周报，它问我这周做了什么',
      text: '我们沉默了很久。',
      pictures: ['desk'],
      shape: tall,
      likes: 2310,
      comments: 184,
    },
    {
      name: '表格守门员',
      title: '四百行报销单，三分钟',
      text: '它把“打车去开会”和“打车去吃饭”分得比我清楚。',
      pictures: ['charts', 'notes'],
      shape: wide,
      likes: 918,
      comments: 77,
    },
    {
      name: '不敢署名的文案',
      text: '客户说第一稿太像机器写的。那稿是我写的。第二稿才是它写的，客户说有温度。',
      pictures: ['coffee'],
      shape: square,
      likes: 5402,
      comments: 611,
    },
    { name: '纯文字爱好者', text: '开会用它做记录，最准的一句是“此处有四秒沉默”。', likes: 733, comments: 40 },
    {
      name: '小店的店长',
      title: '菜单配图全靠它',
      text: '画出来的奶茶里有六根吸管，客人点名要那一杯。',
      pictures: ['tea'],
      shape: [1080, 1440],
      likes: 1260,
      comments: 95,
    },
    {
      name: '仓库里的诗人',
      text: '它给每条传送带起了名字。现在大家说“三号又累了”，没有人再骂三号。',
      pictures: ['warehouse'],
      likes: 684,
      comments: 52,
    },
    {
      name: '代码搬运工',
      title: '它修好了一个错误，顺手删了另一个功能',
      text: '后来发现那个功能没人用。谢谢你，虽然你不知道。',
      pictures: ['code'],
      shape: wide,
      likes: 3077,
      comments: 288,
    },
    {
      name: '备课到天亮',
      text: '请它扮演最难缠的学员，问了我二十个问题。第二十一个问题是：“老师，您是不是该睡了？”',
      pictures: ['books'],
      likes: 1511,
      comments: 103,
    },
    {
      name: '楼下保安亭',
      title: '访客登记会认方言了',
      text: '昨天来了位说温州话的师傅，它礼貌地请他写下来。',
      pictures: ['dusk'],
      shape: tall,
      likes: 2204,
      comments: 176,
    },
    {
      name: '一个产品',
      text: '老板说每个需求前面都加上“智能”。我加了。停车场现在叫智能停车场，还是没有位置。',
      likes: 4120,
      comments: 390,
    },
    {
      name: '植物观察员',
      title: '它认出了工位上的植物',
      text: '“这盆已经是标本了。”',
      pictures: ['plants'],
      shape: square,
      likes: 890,
      comments: 61,
    },
    {
      name: '晚班客服',
      text: '它替我说“非常抱歉”，一晚上两千次，一次也没有叹气。我下班的时候跟它说了声辛苦。',
      pictures: ['rain'],
      likes: 6033,
      comments: 447,
    },
    {
      name: '会议室常客',
      title: '会议纪要的标题，它起得比我们好',
      text: '《关于下次再讨论的讨论》',
      pictures: ['meeting'],
      shape: [1600, 900],
      likes: 3390,
      comments: 205,
    },
    {
      name: '原型图画手',
      text: '十秒出三十张界面。挑了两个小时。',
      pictures: ['wireframe'],
      likes: 777,
      comments: 48,
    },
  ],
}
