import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { avatarUrl } from '../api/pictures/urls'

const paid = (id: number): Partial<JobCardRecord> => ({
  super_exposure_info: {
    is_super_exposure: true,
    show_ping: `job/v3/super_exposure/show_ping?id=${id}`,
    click_ping: `job/v3/super_exposure/click_ping?id=${id}`,
  },
})

const duties = [
  '参与从想法到上线的全过程，每个版本都写下为什么这样做。',
  '和设计、研发、客服坐在一起，把用户的话翻译成可以动手的事。',
  '每周看一遍数据，找出三个最值得改的地方，并说明怎样知道改对了。',
  '整理过去的做法，让后来的人不必再问一遍。',
  '出现问题时第一个到场，解决之后写一份大家都看得懂的说明。',
]
const wishes = [
  '三年以上相关经验，有完整负责过的作品。',
  '能把复杂的事讲明白，也愿意听不同的意见。',
  '会写清楚的文档。',
]
const listed = (lines: string[]) => lines.map((line, index) => `${index + 1}. ${line}`).join('\n')

/** What the server says of some jobs, and not of others. */
export const notableJobs: Record<number, Partial<JobCardRecord>> = {
  61014: paid(61014),
  61012: { billboard_feed_text: '薪资榜第 3 名' },
  61011: { rec_user: { avatar: avatarUrl(1005) }, rec_text: '前同事推荐' },
  62001: paid(62001),
  62002: { golden_tag: 1 },
  62003: { billboard_feed_text: '年度口碑榜第 1 名' },
  62004: { rec_user: { avatar: avatarUrl(1016) }, rec_text: '好友推荐：团队很稳，面试很快' },
  62005: { salary_str: undefined },
  // Whether the salary may be shown is not said.
  62007: { is_hide_salary: undefined },
  62008: { is_hide_salary: 1 },
  62010: { can_repet_send: 1 },
  62013: { clogo: '/api/pictures/company/default.png' },
  62014: { clogo: undefined },
  62015: { description: undefined },
  62022: { description: `岗位职责：\n${listed([...duties, ...duties])}\n\n任职要求：\n${listed(wishes)}` },
}

/** Their owners have found somebody. */
export const closedJobs = new Set([62066])

/** Still in the lists, but their employers have taken them back. */
export const withdrawnJobs = new Set([62016])

/** What a resume must have for these jobs, or why they take none. */
export const strictJobs: Record<number, { missing_code?: number; text: string }> = {
  62017: { missing_code: 97, text: '请先完善工作经历' },
  62018: { missing_code: 98, text: '请先完善教育经历' },
  62019: { missing_code: 9897, text: '请先完善简历' },
  62020: { text: '该职位今天收到的简历已满，明天再来' },
  62021: { text: '' },
}
