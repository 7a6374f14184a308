/*
 * Questions as feed items of `style49`, all with ids of their own, which `furtherCards` keeps when
 * it numbers its cards. The company's question is exported apart because it stands among the plain
 * cards there, while those about jobs come last.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companyUrl, maskUrl, pictureUrl } from '../../../api/pictures/urls'

/**
 * The id must be the same as that of the item around it, or a tap opens another question.
 */
const config = (id: number) => ({ target: screenRoute('AskingDetailPage', { id }) })
/**
 * All pictures are borrowed from post 52109, and only their number within it varies.
 */
const picture = (number: number) => ({ url: pictureUrl(52109, number), w: 1200, h: 900 })

export const companyQuestion: FeedItem = {
  id: 87001,
  config: config(87001),
  style49: {
    header: { icon: companyUrl(303), title: '檐下三杯想问你' },
    text: '下雨天，你希望店里放什么音乐？',
    influence: 0.5,
  },
}

/** Questions about jobs, one of them with an answer. */
export const jobQuestions: FeedItem[] = [
  {
    id: 87002,
    config: config(87002),
    style49: {
      title: '从测试转产品，第一年最该补的是什么？',
      desc: '做了四年测试，写用例比写需求熟。现在有一个内部转岗的机会，组长说“先跟着看”，我不知道该看什么。\n\n已经在补的：竞品分析、画流程图、忍住不提缺陷。\n\n想听听转过的人：第一年哪些事后来觉得没必要，哪些事越早开始越好？最好能说说当时是怎么和原来的组长开口的。',
      imgs: [picture(1), picture(2), picture(3), picture(4)],
      answer_cnt: 3,
      influence: 0.5,
      is_marked_good: 1,
      jd: {
        id: 62008,
        title: '产品经理（可转岗）',
        company: '盐粒音画',
        city: '杭州',
        salary: '18k-28k',
      },
    },
  },
  {
    id: 87003,
    answer_id: 870031,
    config: config(87003),
    style49: {
      title: '数据产品的面试会考 SQL 吗？',
      answer: {
        header: { icon: maskUrl(870031), title: '山海之间', desc: '数据产品' },
        text: '会，但一般到窗口函数为止。比写得快更重要的是说清楚：这个数为什么要这样取，取错了会怎样。',
      },
      answer_cnt: 6,
      likes: 28,
    },
  },
]
