import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { asItCame, flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { kt_get } from '@/core/request/kt_get'
import { jobCardRecord } from '@/page/job/JobCardRecord'
import { serverPaths } from '@/page/job/serverPaths'

const jobs = record({ data: listOf(jobCardRecord), remain: asItCame<unknown>() })

/** The jobs for which the member has sent a resume, each with what became of it as its `status`. */
export const getDeliveryList = (params: object = {}) =>
  kel_get('job/v3/get_my_submitted_resume', params).then(readAs(jobs))

/** The jobs that the member has looked at. This server says in a way of its own that all is well. */
export const getJobBrowerList = (params: object = {}) => kt_get('enterprise/job_browse_list', params).then(readAs(jobs))

const count = 15

/** A page of either, for a list. */
export const pagesOf = (ask: typeof getDeliveryList) => async (page: number) => {
  const { data: list = [], remain } = await ask({ page, count })
  return [{ list, remain }, page + 1] as const
}

const process = record(
  {
    job_info: jobCardRecord,
    has_chated: flag,
    /** The newest first. */
    steps: listOf(record({ status: number, time: text })),
  },
  'job_info',
)

export async function getDeliveryProcess(ejid: string) {
  const answer = process(await kel_get(serverPaths.deliveryProcess, { ejid }, AppConfig.node))
  if (!answer) throw new Error('投递记录不存在')
  return answer
}

export interface DeliveryGuideCloseReport {
  close_type?: unknown
  pop_type?: unknown
  popup_id?: unknown
  recent_delivery_count?: unknown
  recruiter_uid?: unknown
  fr?: unknown
  scene?: unknown
}

export const closeDeliveryGuidePopup = (report: DeliveryGuideCloseReport): Promise<object> => {
  const { close_type, pop_type, popup_id, recent_delivery_count, recruiter_uid, fr, scene } = report
  const query = { close_type, pop_type, popup_id, recent_delivery_count, recruiter_uid, fr, scene }
  return kel_get<object>('job/v3/delivery_guide_popup_close', query).catch(() => ({}))
}
