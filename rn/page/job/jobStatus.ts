import { uniq } from 'es-toolkit'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

/** What a card says of a job. */
export const JobStatusOptions = {
  delivered: '已表达',
  not_deliver: '感兴趣',
  in_censor: '审核中',
  not_verify: '去认证',
  closed: '',
  normal: '',
} as const

/** How a job stands: open or not, and how far its review has come. */
export const JOB_JUDGE_STATUS = {
  JOB_OPENING: 1,
  JOB_CLOSED: 2,
  JOB_NOT_REVIEWED: 3,
  JOB_IS_UNDER_REVIEW: 4,
  JOB_RECRUITER_IDENTITY_NOT_AUTHENTICATED: 5,
} as const

const { JOB_OPENING, JOB_CLOSED, JOB_RECRUITER_IDENTITY_NOT_AUTHENTICATED } = JOB_JUDGE_STATUS

/** How far the review of a resume has come. */
export const resumeStatusEnum = { initial: 0, inCensor: 1, success: 2 } as const

type JobStatus = keyof typeof JobStatusOptions

/** How a job stands for who put it up, or for who looks for work. */
export function getJobStatus(job: JobCardRecord, isOwner?: boolean | number): JobStatus {
  const { status, judge, deliver_status, can_repet_send } = job
  if (!isOwner) return Number(deliver_status) === 1 && Number(can_repet_send) !== 1 ? 'delivered' : 'not_deliver'
  if (status === JOB_CLOSED) return 'closed'
  if (status !== JOB_OPENING) return 'normal'
  if (judge === 0) return 'in_censor'
  return judge === JOB_RECRUITER_IDENTITY_NOT_AUTHENTICATED ? 'not_verify' : 'normal'
}

const thousands = (yuan: number) => Math.trunc(yuan / 1000)

/** A salary in yuan a month: 15k-20k·14薪. */
export function formatSalary(min: number, max: number, share = 0) {
  const range = uniq([min, max].map(thousands))
  return `${range.map(salary => `${salary}k`).join('-')}${share ? `·${share}薪` : ''}`
}
