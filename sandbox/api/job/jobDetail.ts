import type { Context } from 'hono'
import { Hono } from 'hono'
import { jobMarket, type OfferedJob } from '../../world/jobMarket'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { ok } from '../reply'
import { ejidOf, jobRecord } from './jobRecord'

export const jobDetail = new Hono<ApiEnv>().basePath('/web/jobs')

export const findJob = (c: Context<ApiEnv>): OfferedJob | undefined =>
  jobMarket(c.var.world).find(job => ejidOf(job) === c.var.params.ejid)

// A job that is gone is no failure: the reply lacks it.
jobDetail.get('/job_detail', c => {
  const job = findJob(c)
  const creator = job && people(c.var.world).get(job.by)
  const record = job && jobRecord(c, job)
  return ok(c, {
    job: record,
    job_user_card: creator && personCard(c, creator),
    bottom_right_button_show_type: record?.deliver_status ? 2 : 1,
  })
})

jobDetail.post('/update_flags', c => ok(c))
