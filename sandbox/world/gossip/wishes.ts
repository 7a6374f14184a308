/*
 * Builds two groups of wish posts, one for interns and one for colleagues of a company, from short
 * tuples. Each tuple passes through group, which derives likes, comments and the wish card from
 * the single number of blessings. Both lists are written from most to fewest blessings, and
 * nothing here sorts them.
 */
import type { GossipCircle, GossipGroup } from './GossipDraft'

/**
 * Used in turn by position, starting again after the sixth: index 7 gives 7 % 6 = 1, so its cover
 * is sea/7.svg. Inserting a draft therefore changes the covers of those after it.
 */
const covers = ['dusk', 'sea', 'mountains', 'rain', 'plants', 'tea'] as const

type Draft = [name: string, text: string, blessings: number, by?: number]

const ofInterns: Draft[] = [
  ['上岸锦鲤', '秋招上岸，三个 offer 任我挑', 12_345, 1003],
  ['实习第九十天', '转正答辩一次通过', 8820],
  ['不想延毕', '论文盲审全是 A', 6411],
  ['春天要出发', '毕业前和室友去看一次海', 5230],
  ['早睡失败者', '新的一年，十二点前睡觉', 1800, 1004],
  ['猫在宿舍', '租到能养猫的房子', 1000],
  ['简历第七版', '投出去的简历都有回音', 800],
  ['想回家的人', '今年春节能在家待满十天', 640],
  ['算法小白', '刷完两百题，面试不再手抖', 512],
  ['跑步的土豆', '跑完人生第一个半马', 430],
  ['设计系小周', '作品集被喜欢的公司看见', 377],
  ['会计证你好', '注会一次过三门', 300],
  ['南方没有暖气', '去北京实习，有暖气', 266],
  ['奶茶半糖', '体检报告没有箭头', 241],
  ['实验室留守', '论文中了，导师请客', 198],
  ['第一次坐飞机', '带爸妈出一趟远门', 170],
  ['普通话二乙', '教资面试顺顺利利', 152],
  ['攒钱买相机', '攒够一台相机的钱', 133],
  ['产品新人', '做的功能真的上线了', 118],
  ['法考二战', '客观题过线，主观题也过线', 96],
  ['夜班护士', '轮转去喜欢的科室', 71],
  ['吉他只会扫弦', '毕业晚会唱完一整首歌', 54],
  ['不背单词', '六级这次真的过', 37],
  ['小镇做题家', '把“我不行”改成“我试试”', 12],
  ['新来的', '认识三个可以一起吃饭的同事', 0, 1018],
]

const ofColleagues: Draft[] = [
  ['剪辑师阿树', '今年的片子都不返工', 88],
  ['声音收集者', '录到一次完整的鲸鱼叫', 46],
  ['茶水间路过', '周五准点下班', 31],
]

/**
 * With 12345 blessings a post gets 1764 likes and 137 comments; with 0 it gets none of either.
 * Where a tuple has no fourth element, by is undefined.
 */
const group = (firstId: number, circle: GossipCircle, drafts: Draft[]): GossipGroup => ({
  firstId,
  circle,
  posts: drafts.map(([name, text, blessings, by], index) => ({
    name,
    by,
    text,
    likes: Math.round(blessings / 7),
    comments: Math.round(blessings / 90),
    state: {
      wish_card_data: {
        injected_value: blessings,
        cover: `/api/pictures/scene/${covers[index % covers.length]}/${index}.svg`,
      },
    },
  })),
})

/** What members wish for, by what it has been given. Three of them are members who can be signed in. */
export const wishes = [
  group(74501, { id: 10000, title: '实习圈', combined: 'intern' }, ofInterns),
  group(74601, { id: 3020, title: '盐粒音画同事圈', company: 302 }, ofColleagues),
]
