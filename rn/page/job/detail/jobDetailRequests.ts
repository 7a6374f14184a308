import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { isLoginExpired } from '@/core/request/loginExpired'
import { mainRequest } from '@/core/request/mainRequest'
import type { Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { appendParams } from '@/core/util/urls'
import { postJobFeedback } from '@/page/job/feedback/sendJobFeedback'
import { jobCardRecord } from '@/page/job/JobCardRecord'

const detail = record({
  job: jobCardRecord,
  job_user_card: record({ id, ktid: text, name: text, avatar: text, company: text, position: text, judge: number }),
  bottom_right_button_show_type: number,
  is_collected: flag,
  /** Resumes that do not fit are kept from the owner. */
  is_resume_filter_open: flag,
  /** The viewing member. */
  uinfo: record({ mem_id: number, mem_st: number }),
  nfrs: asItCame<unknown>(),
})

/** All that the server says of a job. */
export interface JobDetail extends Shaped<typeof detail> {
  [field: string]: unknown
}

interface JobParams {
  ejid?: string
  /** What was read while sliding. It is never sent. */
  readedEjidList?: readonly string[]
  [field: string]: unknown
}

/** What is posted stands in the address too. */
const ask = (path: string, query: object, method: 'GET' | 'POST' = 'GET') =>
  mainRequest(appendParams(path, query), null, AppConfig.node, { method }, ({ http_code = 200 }) => http_code < 500)

/** Nothing when no answer came, an empty record when the server refused. */
async function asked<Answer extends object>(
  request: Promise<Reply>,
  shape: Shape<Answer>,
  ifLoginExpired?: Partial<Answer>,
) {
  try {
    const reply = await request
    return (reply.result === 'ok' && shape(reply)) || ({} as Partial<Answer>)
  } catch (error) {
    return isLoginExpired((error as RequestError).err_code) ? ifLoginExpired : undefined
  }
}

const get = (path: string, { readedEjidList: _read, ...query }: JobParams) => ask(path, query)

/** The app that asks. */
const client = () => ({ appid: currentPage.auth_info.appid, client: 'app' })

export const getJobDetailMainData = (params: JobParams): Promise<JobDetail | undefined> =>
  asked(get('jobs/job_detail', { jsononly: 1, ...client(), isrn: 1, ...params }), detail as Shape<JobDetail>)

/** A list of jobs; an empty record when the server refused. */
export const getJobDetailSecondaryData = async (params: JobParams): Promise<object | undefined> => {
  const answer = await asked(
    get('sdk/jobs/get_job_detail_secondary_data', params),
    record({ recommendJobs: listOf(jobCardRecord) }),
  )
  return answer && (answer.recommendJobs ?? {})
}

/** Newer fields, to lay over those that are shown. */
export const refreshJobDetailSubApiData = (params: JobParams): Promise<JobDetail | undefined> =>
  asked(get('sdk/jobs/get_job_detail_sub_data', params), detail as Shape<JobDetail>)

/** Puts a job into the member's collection, or takes it out. It worked when the answer has its `result`. */
export const postToggleCollectionJob = ({ isCollected, ...query }: JobParams & { isCollected?: boolean }) =>
  asked(
    ask(`sdk/jobs/job/${isCollected ? 'cancel_collection' : 'collection'}`, query, 'POST'),
    record({ result: text, isTold: flag }),
    // The member reads that in a dialog.
    { isTold: true },
  )

const noLongerNeeded = 61

/** Opens the member's own job again, or closes it. The caller shows why it did not work. */
export const postSwitchMyJobStatus = ({ isClose, ...query }: JobParams & { isClose?: boolean }) =>
  kel_post(
    appendParams(`sdk/jobs/job/${isClose ? 'reopen' : 'close'}`, {
      ...query,
      ...client(),
      ...(!isClose && { close_reason: noLongerNeeded }),
    }),
    null,
    AppConfig.node,
  )

const feedbackSource = (fr = '') =>
  !fr.includes('new_tab_job_card_') && fr.includes('jobs_recommendation_find_job') ? 'mc_card' : 'position_square'

interface Unwanted {
  ejid?: string
  fr?: string
  mismatch_reason: string
  /** Callers may name the member, whom each request names anyway. */
  auth_info?: object
}

/** The member does not want a job, and says why. Answers whether the server took it. */
export const setJobFeedback = ({ fr, auth_info, ...feedback }: Unwanted) =>
  postJobFeedback({ ...feedback, fr: feedbackSource(fr) })
