/*
 * Answers the search of the page for jobs alone with ten jobs at a time, and adds the member's
 * contact card and the services that the search home also shows.
 */
import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { jobRecord } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { accelerate_services } from './home'
import { searched } from './searched'

/** What the page that looks for jobs alone finds. */
export const smallJobs = new Hono<ApiEnv>().basePath('/open/search_front/app/job_search')

smallJobs.get('/', async c => {
  const { found, highlight_words } = await searched(c)
  // The jobs are paged as found, without the filters and the leading company of the job tab.
  const { items, remain } = pageOf(c, found.jobs, 10)
  const { world, member } = c.var
  return ok(c, {
    data: items.map(job => jobRecord(c, job)),
    remain,
    highlight_words,
    user: contactCard(member, world, member.id),
    accelerate_card: { accelerate_services },
  })
})
