/*
 * Holds the drafts that members write from abroad, grouped by country, and which country some
 * members look at. makeOverseasPosts walks the countries in their order, makes posts of the drafts
 * and keeps them in a map by country id. The chosen countries refer to the same ids, so a member's
 * choice leads to a list in that map.
 */
import { worldPart } from '../worldPart'
import type { Draft } from './Draft'

/** Countries in which members work, with what they write about them. */
export interface Country {
  /**
   * Must be unique: in the map of posts a second country with the same id would replace the first.
   */
  id: number
  name: string
  /**
   * May be empty. The order counts, since a post's id follows from how many drafts stand before
   * it, those of earlier countries included.
   */
  posts: Draft[]
}

/**
 * makePost shuffles these and lets a few stand as comments of passing members, fewer under posts
 * with few likes: 45 likes allow four at most, while 934 would allow eight, but there are only
 * these five.
 */
export const overseasRemarks = [
  '原来是这样。',
  '下个月就去，先收藏。',
  '同在海外，抱一下。',
  '签证顺利吗？',
  '想家的时候来看看这条。',
]

/**
 * A new country is best added at the end, and a new draft after the last one: anywhere else it
 * shifts the ids of all posts behind it, and with them their likers, picture sizes and remarks.
 */
export const countries: Country[] = [
  {
    id: 55,
    name: '巴西',
    posts: [
      {
        by: 1022,
        text: '在圣保罗约会议，对方说“马上到”，意思是他刚想起来有这个会。提前四十分钟约，刚刚好。',
        pictures: ['meeting'],
        likes: 188,
        comments: [[1039, '我翻译过这句话，译成了“正在路上”。我道歉。']],
      },
      { by: 1022, text: '注册一家公司要 17 个章。第 16 个章的大姐已经会用中文说“明天”。', likes: 97 },
      {
        by: 1039,
        title: '葡语合同里最容易译错的五个词',
        text: '排第一的是“eventualmente”。它看着像“最终”，其实是“可能”。\n\n上个月有位客户以为货“最终会到”，实际上合同写的是“也许会到”。',
        pictures: ['books', 'notes'],
        likes: 642,
        comments: [[1019, '收进我的噩梦清单了。']],
      },
      {
        by: 1039,
        text: '里约的翻译同行说，他们按杯计价：谈完一件事，一杯咖啡。',
        pictures: ['coffee', 'sea'],
        likes: 45,
      },
      {
        by: 1022,
        text: '装机的诊所停电，院长点了蜡烛，我们借着光把说明书又读了一遍。读到第三页，来电了。',
        pictures: ['clinic'],
        likes: 310,
      },
    ],
  },
  {
    id: 81,
    name: '日本',
    posts: [
      {
        by: 1034,
        text: '在大阪的工厂驻场第 40 天。早会要轮流讲一件小事，今天轮到我，我讲了合肥的板栗。',
        pictures: ['chip'],
        likes: 126,
      },
      {
        by: 1030,
        text: '去东京看展，门口的大叔给每个人递伞套。一个伞套有三种颜色，都好看。',
        pictures: ['rain', 'books', 'train'],
        likes: 233,
      },
      { by: 1029, text: '本地化测试员提了 214 条意见，最后一条是：“这只猫可以不改。”', likes: 780 },
    ],
  },
  {
    id: 49,
    name: '德国',
    posts: [
      {
        by: 1021,
        title: '医疗器械在德国过审的时间表',
        text: '第 1 周：递资料。第 2 周：收到一封信，说收到了资料。第 3 周：收到一封信，说上一封信里有个错字。',
        likes: 415,
      },
      { by: 1035, text: '慕尼黑的设备厂家午休十二点到一点，机器也是。', pictures: ['warehouse'], likes: 164 },
      { by: 1014, text: '周日想买一颗螺丝，全城都关着门。邻居从抽屉里找出一盒，按大小排好的。', likes: 92 },
    ],
  },
  {
    id: 65,
    name: '新加坡',
    posts: [
      { by: 1017, text: '办公室空调 21 度，楼下 33 度。同事们统一穿着羽绒背心去吃冰。', pictures: ['tea'], likes: 201 },
      {
        by: 1018,
        text: '第一次用三种语言谈同一个价格，三种都没谈下来。',
        likes: 73,
        comments: [[1022, '试试第四种：沉默。']],
      },
      {
        by: 1005,
        text: '把机房从一楼搬到三楼，因为当地同事说：“雨季的时候，一楼是海。”',
        pictures: ['sea', 'code'],
        likes: 158,
      },
    ],
  },
  {
    id: 971,
    name: '阿联酋',
    posts: [
      {
        by: 1015,
        text: '来谈共享单车。对方很有兴趣，问：“夏天 48 度的时候，谁骑？”会议就到这里。',
        pictures: ['bikes'],
        likes: 934,
      },
      { by: 1023, text: '沙漠里的仓库，最怕的不是热，是沙子想进来看看。', pictures: ['warehouse', 'dusk'], likes: 87 },
    ],
  },
  { id: 254, name: '肯尼亚', posts: [] },
]

/** Which country a member looks at. Nobody has chosen for the newcomer yet. */
export const chosenCountries = worldPart(
  () =>
    new Map([
      [1001, 55],
      [1003, 65],
      [1004, 81],
      [1018, 65],
    ]),
)
