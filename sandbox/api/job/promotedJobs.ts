/*
 * Lists the jobs of another member's company as posts, and tells the phase of the viewer's own job
 * search. The posts come from jobsFor, narrowed to the company of the person in uid2, and only the
 * page that is sent gets turned into posts. The phase is worked out from the stored hunting
 * preferences alone.
 */
import { Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { huntingPreferences } from '../../world/huntingPreferences'
import type { OfferedJob } from '../../world/jobMarket'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { jobRecord } from './jobRecord'
import { jobsFor } from './recommendedJobs'

/** What the company of a member offers, each job as a post. */
export const promotedJobs = new Hono<ApiEnv>().basePath('/open/job/v3/job_spread_cards')

promotedJobs.get('/', c => {
  const { world, params } = c.var
  const employer = people(world).get(Number(params.uid2))?.company
  // jobsFor has already left out the viewer's own company, so a colleague's uid2 gives an empty
  // list, just as an unknown person does.
  const jobs = employer ? jobsFor(c).filter(({ company }) => company === employer) : []
  const postOf = (job: OfferedJob): FeedItem => {
    const record = jobRecord(c, job)
    const target = screenRoute('JobDetailMain', { ejid: record.ejid })
    return { id: job.id, style1: { is_job_card: 1, job_card: { ...record, salary: record.salary_str, target } } }
  }
  // The total counts all the jobs, not just those on this page.
  return ok(c, { total: jobs.length, data: pageOf(c, jobs).items.map(postOf) })
})

const applying = 3

/** How far the search of the member who looks has come. */
export const huntingPhase = new Hono<ApiEnv>().basePath('/web/sdk/jobs/application/get_phase_by_uid')

huntingPhase.get('/', c => {
  // Without preferences or a hunt_state the id is 0, which answers 1. Only 1 and 2 answer 3.
  const { id = 0 } = huntingPreferences(c.var.world).get(c.var.member.id)?.hunt_state ?? {}
  return ok(c, { data: id === 1 || id === 2 ? applying : 1 })
})
