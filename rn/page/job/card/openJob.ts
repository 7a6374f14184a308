import { AppConfig } from '@/core/config/AppConfig'
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import { trackSchemaUrls } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'
import { open_job_detail } from '@/page/job/open_job_detail'

const route = record({ from: text })

/** The list from which a job is opened, for its page to slide on. */
export interface JobSlides {
  ejids: readonly string[]
  /** The pager may ask for more. */
  hasMore: boolean
  /** The number of its last job, behind which the server goes on. */
  nextStartId?: number
  /** Of the next page, and with what it is asked. */
  page?: number
  filters?: object
}

/** Those of a list whose next pages the pager cannot ask for. */
export const slidesOf = (jobs: readonly JobCardRecord[]): JobSlides => ({
  ejids: jobs.flatMap(({ ejid, hidden }) => (ejid && !hidden ? ejid : [])),
  hasMore: false,
})

export interface JobOpening {
  page: Pick<PageContextValue, 'react_id' | 'req'>
  ping: JobPing
  /** The source code of the card; the list may add its own name to it. */
  from?: string
  fromSuffix?: string
  /** The request that brought the list. */
  sid?: string
  dataType?: string
  /** Names of the records of a tap. */
  clickEvents?: readonly string[]
  /** Of the job's page, where the list names it in another way. */
  query?: object
  slides?: JobSlides
  /** The job was new, and the server knows that it is so no longer. */
  updateIsNewJob?: (job: { id?: number }) => void
}

const isRecommended = ({ rec_user, rec_text }: JobCardRecord) => Boolean(rec_user?.avatar && rec_text)

/** What a tap on the card of a job does, in every list: it is recorded, the job opens, and is new no longer. */
export function openJob(job: JobCardRecord, opening: JobOpening) {
  const { page, ping, from = 'new_tab_job_card', fromSuffix, sid = '', dataType, slides } = opening
  const { clickEvents = ['new_tab_job_card_click', 'job_card_click'] } = opening
  const fr = fromSuffix ? `${from}_${fromSuffix}` : from
  const { id: jid, ejid, traceid = '', similar_job, uid: u2, cid = '', super_exposure_info: exposure } = job

  const tap = { traceid, jid, ejid, similar_job, u2, cid, sid, jsid: '', job_rec: isRecommended(job), type: 'new_tab' }
  for (const event of clickEvents) ping(event, { ...tap, from: readRoute(page.req, route).from || from, fr: from })
  trackSchemaUrls(job.config?.click_pings)
  if (exposure?.is_super_exposure && exposure.click_ping) kel_get(exposure.click_ping).catch(() => {})

  const following = slides && { slideListPlus: 'true', nextStartId: slides.nextStartId ?? jid }
  open_job_detail({
    react_id: page.react_id,
    value: job,
    extraQuery: { type: 'new_tab', from: fr, fr, sid, dataType, ...opening.query, ...following },
    data: slides,
  })

  changeRecord(job, () => Object.assign(job, { isSeen: true }))
  if (!job.is_new_job) return
  const noLongerNew = () => {
    changeRecord(job, () => Object.assign(job, { is_new_job: false }))
    opening.updateIsNewJob?.({ id: jid })
  }
  const path = appendParams('jobs/update_flags', { jid })
  kel_post(path, { visitJidFromJobSquare: true }, AppConfig.node).then(noLongerNew, () => {})
}
