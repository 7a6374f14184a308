import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

interface Place {
  /** The list's own way to record. */
  ping?: JobPing
  cardIndex?: number
  /** Somebody looks around without a login. */
  isVisitorPattern?: boolean
}

/** What the records of a card tell of its job, whatever happened. */
export const jobCardPing =
  (job: JobCardRecord, { ping = sharedPing, cardIndex = -1, isVisitorPattern }: Place, further?: object): JobPing =>
  (event_name, fields) =>
    ping(event_name, {
      recid: job.recid,
      page_position: cardIndex,
      is_new_job: job.is_new_job,
      job_is_hunter: Boolean(job.hunter_corner),
      ping_version: '0.0.4',
      isVisitorPattern,
      billboard: Boolean(job.billboard_feed_text),
      golden_tag: job.golden_tag,
      ...further,
      ...fields,
    })
