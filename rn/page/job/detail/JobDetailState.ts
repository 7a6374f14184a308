import { createContext, use } from 'react'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { JobDetail } from '@/page/job/detail/jobDetailRequests'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'

export interface JobDetailState {
  /** "finished" once the job is here. */
  status?: string
  halfStatus?: string
  /** All that the server says of the job. */
  data?: JobDetail
  authInfo?: Partial<AuthInfo>
  job?: JobDetail['job']
  /** Who has put it up. */
  job_user_card?: JobDetail['job_user_card']
  isShowJDBanner?: boolean
  /** 2 once a resume was sent. */
  bottomButtonType?: number
  recommendJobs?: readonly JobCardRecord[]
  // What the page was opened with, to try one look or the other.
  useJdNewStyle?: unknown
  dcChatEntryExp?: unknown
  data_improvement_strategy?: unknown
  noResumeGuideExp?: unknown
}

interface BasicInfo {
  data?: JobDetail
  auth_info?: Partial<AuthInfo>
  isShowJDBanner?: boolean
}

interface JobDetailAction {
  type: string
  payload?: { value?: unknown }
}

/** Actions that only write their value. */
const fields: Record<string, keyof JobDetailState | undefined> = {
  'update-loading-status': 'status',
  'update-half-loading-status': 'halfStatus',
  'set-job-detail-recommend-jobs': 'recommendJobs',
  'set-bottom-button-type': 'bottomButtonType',
  'set-jd-new-style-ab': 'useJdNewStyle',
  'set-details-page-communicate-ab': 'dcChatEntryExp',
  'set-data-improvement-strategy-ab': 'data_improvement_strategy',
  'set-no-resume-guide-ab': 'noResumeGuideExp',
}

export function jobDetailReducer(state: JobDetailState, { type, payload }: JobDetailAction): JobDetailState {
  const value = payload?.value ?? {}
  if (type === 'set-job-detail-basic-info') {
    const { data = {}, auth_info, isShowJDBanner } = value as BasicInfo
    const { job, job_user_card, bottom_right_button_show_type: bottomButtonType } = data
    const info = { data, authInfo: auth_info, job, job_user_card, isShowJDBanner, bottomButtonType }
    return { ...state, ...info, status: 'finished' }
  }
  if (type === 'set-refresh-data') return { ...state, data: { ...state.data, ...value } }
  const field = Object.hasOwn(fields, type) ? fields[type] : undefined
  return field ? { ...state, [field]: value } : state
}

export interface JobDetailValue extends JobDetailState {
  ping: JobPing
  dispatch: (action: JobDetailAction) => void
}

/** One job's page, for its parts. */
export const JobDetailContext = createContext<JobDetailValue>({ ping: () => {}, dispatch: () => {} })

export const useJobDetail = () => use(JobDetailContext)
