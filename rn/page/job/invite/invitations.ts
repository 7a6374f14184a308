import { AppConfig } from '@/core/config/AppConfig'
import { hearAll } from '@/core/events/broadcastOf'
import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import { asItCame, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import { followJobs } from '@/page/job/card/followJobs'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'
import { resumeDelivered } from '@/page/job/jobBroadcasts'
import { serverPaths } from '@/page/job/serverPaths'

/** How an invitation stands, as its `status`: open, answered with a resume, declined. */
export const CARD_STATUS_INITIAL = 0
export const CARD_STATUS_SENT = 1
export const CARD_STATUS_REJECTED = 2

/** Of a page. */
export const COUNT = 15

const page = record({ data: listOf(jobCardRecord), last_id: number, remain: asItCame<unknown>() })

export async function getInvitations(last_id: number) {
  const query = { last_id, count: COUNT }
  const {
    data: list = [],
    last_id: next = 0,
    remain,
  } = await kel_get(serverPaths.invitations, query, AppConfig.node).then(readAs(page))
  return [{ list, remain }, next] as const
}

/** Changes every row of a job. */
export const patchJob = (jobs: readonly JobCardRecord[], { ejid, ...fields }: JobCardRecord) => {
  for (const job of jobs) {
    if (ejid && job.ejid === ejid) changeRecord(job, () => Object.assign(job, fields))
  }
}

/** A resume answers the invitation to its job, wherever it was sent. */
export const followInvitations: Follow<JobCardRecord> = change =>
  hearAll(
    followJobs(change),
    resumeDelivered.hear(([ejid]) => change(jobs => patchJob(jobs, { ejid, status: CARD_STATUS_SENT }))),
  )
