import { Hono } from 'hono'
import { jobMarket } from '../../world/jobMarket'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { jobRecord } from './jobRecord'

export const recommendedJobs = new Hono<ApiEnv>().basePath('/open/job/v3')

recommendedJobs.get('/recommend_list', c => {
  const open = jobMarket(c.var.world).filter(({ state, by }) => state === 'open' && by !== c.var.member.id)
  const jobs = c.var.params.is_new_job_list === 'true' ? open.toReversed() : open
  const { items, remain } = pageOf(c, jobs)
  return ok(c, { data: items.map(job => jobRecord(c, job)), remain })
})
