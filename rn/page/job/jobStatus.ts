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

export type JobStatus = keyof typeof JobStatusOptions

/** How a job stands for who put it up, or for who looks for work. */
export function getJobStatus(job: JobCardRecord, isOwner?: boolean | number): JobStatus {
  const { status, judge, deliver_status, can_repet_send } = job
  if (!isOwner) return Number(deliver_status) === 1 && Number(can_repet_send) !== 1 ? 'delivered' : 'not_deliver'
  if (status === 2) return 'closed'
  if (status !== 1) return 'normal'
  return judge === 0 ? 'in_censor' : judge === 5 ? 'not_verify' : 'normal'
}

const thousands = (yuan: number) => Math.trunc(yuan / 1000)

/** A salary in yuan a month: 15k-20k·14薪. */
export function formatSalary(min: number, max: number, share = 0) {
  const range = min === max ? [min] : [min, max]
  return `${range.map(yuan => `${thousands(yuan)}k`).join('-')}${share ? `·${share}薪` : ''}`
}
