/*
 * Fetches a job's details with the post about it. An answer without a job is thrown as an error,
 * so the caller sees a failed load and need not handle a missing job.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { jobCardRecord } from '@/page/job/JobCardRecord'

const shared = record({ job: jobCardRecord, feed: record({ id }) }, 'job')

/** A job, and the post about it where there is one. */
export interface SharedJob extends Shaped<typeof shared> {}

export async function getSharedJob(ejid?: string): Promise<SharedJob> {
  const answer = shared(await kel_get('sdk/jobs/get_job_detail', { ejid }, AppConfig.node))
  if (!answer) throw new Error('职位已下线')
  return answer
}
