import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { avatarUrl } from '../api/pictures/urls'

const paid = (id: number): Partial<JobCardRecord> => ({
  super_exposure_info: {
    is_super_exposure: true,
    show_ping: `job/v3/super_exposure/show_ping?id=${id}`,
    click_ping: `job/v3/super_exposure/click_ping?id=${id}`,
  },
})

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
