/*
 * Lists sample states for the host's question card, each made by `card` from one shared question
 * and the fields that differ. The finished states go through `allOnStage` before they are
 * exported.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { JobQaHostCard } from '@/page/content/feed/cards/gossip/JobQaHostCard'
import { JobQaCardStore } from '@/page/content/feed/cards/stores/JobQaCardStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { JobQuestionBlock } from '@/page/record/feed/jobQuestionBlock'

/**
 * `map` also hands over an index, which is ignored here, so `[1, 2, 3, 4]` gives the pictures 1 to
 * 4.
 */
const picture = (number: number) => ({ url: `/api/pictures/post/51107/${number}.svg`, w: 1200, h: 900 })

const question: JobQuestionBlock = {
  title: '从测试转产品，第一年最该补的是什么？',
  desc: '做了四年测试，写用例比写需求熟。现在有一个内部转岗的机会，组长说“先跟着看”，我不知道该看什么。\n\n已经在补的：竞品分析、画流程图、忍住不提缺陷。\n\n想听听转过的人：第一年哪些事后来觉得没必要？哪些事越早开始越好？最好能说说当时是怎么和组长开口的。',
  influence: 0.5,
}
/**
 * The order of the spreads matters: `item` may replace the id, but a `style49` inside it would be
 * lost to the one built here, where `more` wins over `question`. Each call makes its own store, so
 * no two states share one.
 */
const card = (more: Partial<JobQuestionBlock>, item?: FeedItem) => ({
  dataStore: new JobQaCardStore({ id: 87001, ...item, style49: { ...question, ...more } }, 'style49'),
  idx: 0,
})

const samples = samplesOf(JobQaHostCard, {
  没人回答: card({}),
  优质: card({
    answer_cnt: 3,
    is_marked_good: 1,
    is_my_concern: 1,
    imgs: [1, 2, 3, 4].map(picture),
    jd: { title: '产品经理（可转岗）', company: '盐粒音画', city: '杭州', salary: '18k-28k' },
  }),
  公司提问: card({
    header: { icon: '/api/pictures/company/303.svg', title: '檐下三杯想问你' },
    title: '',
    desc: '',
    text: '下雨天，你希望店里放什么音乐？',
    influence: 0,
    is_marked_good: 1,
  }),
  正在发布: card({ desc: '' }, { local_task_status: 2, publish_progress: 40, hash: 'q1', config: { can_delete: 1 } }),
  带回答: card(
    {
      desc: '',
      answer: {
        header: { icon: '/api/pictures/mask/87003.svg', title: '山海之间', desc: '数据产品' },
        text: '会，但一般到窗口函数为止。比写得快更重要的是说清楚：这个数为什么要这样取，取错了会怎样。',
      },
      answer_cnt: 6,
      likes: 28,
    },
    { answer_id: 1 },
  ),
})

export default [{ ...samples, states: allOnStage(samples.states) }]
