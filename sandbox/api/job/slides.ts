import type { Context } from 'hono'
import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { ejidOf, jobRecord } from './jobRecord'
import { jobsFor } from './recommendedJobs'

/** What companies offer: the page of opportunities slides through it, and numbers its entries itself. */
const offers = (c: Context<ApiEnv>) => jobsFor(c).slice(20, c.var.member.id === 1001 ? 50 : 26)

const recommendationOf = (id: number) => ({ id: id + 100_000 })

export const opportunitySlides = new Hono<ApiEnv>().basePath('/web')

/** Six to begin with. For the member more follow; for the recruiter the server only believes so. */
opportunitySlides.get('/jobs/get_slide_list_container_data', c => {
  const jobs = offers(c).slice(0, 6)
  return ok(c, {
    data: {
      ejids: jobs.map(ejidOf),
      hasMore: [1001, 1003].includes(c.var.member.id),
      nextStartId: recommendationOf(jobs.at(-1)?.id ?? 0).id,
    },
  })
})

opportunitySlides.get('/sdk/jobs/mc/get_available_recommend_jobs', c => {
  const { start_id, page_size = 1 } = c.var.params
  const all = offers(c)
  const rest = all.slice(all.findIndex(({ id }) => recommendationOf(id).id === Number(start_id)) + 1)
  const jobs = rest.slice(0, Number(page_size))
  return ok(c, {
    data: {
      data: jobs.map(job => ({ ...jobRecord(c, job), job_rec_data: recommendationOf(job.id) })),
      hasMore: rest.length > jobs.length,
    },
  })
})

export const availableJobs = new Hono<ApiEnv>().basePath('/open/job/v3/mc/get_available_jobs')
availableJobs.get('/', c => ok(c, { data: offers(c).map(job => jobRecord(c, job)) }))
