/*
 * Decides which jobs a member is offered and in what order, and serves them as lists. jobsFor
 * picks and orders the jobs, the filters narrow them down, and then one part is cut out and turned
 * into records. The recommendations go on from the last job the phone has, while the position list
 * goes by page.
 */
import { partition } from 'es-toolkit'
import type { Context } from 'hono'
import { Hono } from 'hono'
import { huntingPreferences } from '../../world/huntingPreferences'
import { jobMarket, type OfferedJob } from '../../world/jobMarket'
import { refusedJobs } from '../../world/jobMarks'
import { notableJobs } from '../../world/notableJobs'
import type { ApiEnv } from '../ApiEnv'
import { filteredJobsOf } from '../company/companyJobPages'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { filterJobs } from './filterJobs'
import { ejidOf, jobRecord } from './jobRecord'

/** What a member can apply for: open jobs of other companies that were not refused. First comes what is paid for, recommended or wanted. */
export function jobsFor({ var: { world, member } }: Context<ApiEnv>) {
  const refused = refusedJobs(world)
  // The check for member.company keeps a member without a company from matching jobs that have
  // none either.
  const open = jobMarket(world).filter(
    job =>
      job.state === 'open' &&
      job.by !== member.id &&
      !(member.company && job.company === member.company) &&
      !refused.has(`${member.id} ${ejidOf(job)}`),
  )
  const { position_info = [] } = huntingPreferences(world).get(member.id) ?? {}
  const isAhead = ({ id, title }: OfferedJob) => {
    const { super_exposure_info, rec_user } = notableJobs[id] ?? {}
    return super_exposure_info || rec_user || position_info.some(wanted => title.includes(wanted))
  }
  // partition keeps the market's order within both halves, so going on from the last id finds the
  // same neighbours as long as jobs and marks stay the same.
  return partition(open, job => Boolean(isAhead(job))).flat()
}

/** The page behind the last job that the phone has. Where that has gone, its number says what was seen. */
export function pageAfter(c: Context<ApiEnv>, jobs: OfferedJob[]) {
  const last = jobs.findIndex(({ id }) => id === Number(c.var.params.start_id))
  // A first request has no start_id; Number gives NaN, which equals no id, so it lands here as
  // well.
  if (last < 0) return pageOf(c, jobs)
  const rest = jobs.slice(last + 1)
  const count = Number(c.var.params.count ?? 10)
  // With 25 jobs, the last one seen at index 9 and a count of 10, rest holds 15, ten are sent and
  // 5 remain. Math.max keeps a short last page from giving a negative number.
  return { items: rest.slice(0, count), remain: Math.max(0, rest.length - count) }
}

export const recommendedJobs = new Hono<ApiEnv>().basePath('/open/job/v3')

recommendedJobs.get('/recommend_list', c => {
  const jobs = filterJobs(c, jobsFor(c))
  // The order must be the same on each page, so the phone has to repeat is_new_job_list along with
  // start_id.
  const { items, remain } = pageAfter(c, c.var.params.is_new_job_list === 'true' ? jobs.toReversed() : jobs)
  return ok(c, { data: items.map(job => jobRecord(c, job)), remain })
})

recommendedJobs.get('/position/list/filter', c => {
  const jobs = c.var.params.webcid ? filteredJobsOf(c) : filterJobs(c, jobsFor(c))
  // The salary order goes by the second number of the pair, highest first. Both calls make copies,
  // so jobs keeps its order for requests without sortby.
  const sorted = { new: jobs.toReversed(), salary: jobs.toSorted((one, other) => other.salary[1] - one.salary[1]) }
  const { items, remain } = pageOf(c, sorted[c.var.params.sortby as keyof typeof sorted] ?? jobs)
  // Here remain is a yes or no, while recommend_list sends a number.
  return ok(c, { job_list: items.map(job => jobRecord(c, job)), remain: remain > 0 })
})

recommendedJobs.get('/super_exposure/show_ping', c => ok(c))
recommendedJobs.get('/super_exposure/click_ping', c => ok(c))
