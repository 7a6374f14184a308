/*
 * Answers three requests with pages of job cards made by jobRecord. Invitations are worked out
 * afresh from the job market on each request and paged by a cursor over their own ids. The other
 * two routes list the open jobs that one member has posted and leave the paging to pageOf.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { jobMarket } from '../../world/jobMarket'
import { sentResumes } from '../../world/sentResumes'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { ejidOf, jobRecord } from './jobRecord'

const sent = 1
const declined = 2

/** Employers who do not say who they are, for the member only: two invite to one job, and one was declined. */
function invitationsOf(c: Context<ApiEnv>) {
  if (c.var.member.id !== 1001) return []
  const [first, ...others] = jobMarket(c.var.world).filter(({ id }) => id > 62_120)
  // The first job stands twice, so two invitations share a jid but differ in id. With the 17
  // others at most, the list never exceeds 19.
  const jobs = first ? [first, first, ...others.slice(0, 17)] : []
  return jobs.map((job, index) => {
    const isSent = sentResumes(c.var.world).has(`1001 ${ejidOf(job)}`)
    // The third invitation is declined even if a resume was sent for its job, because the index is
    // checked first.
    const status = index === 2 ? declined : isSent ? sent : 0
    // The order matters: id and status replace those of the job card, and jid keeps the number of
    // the job.
    return { ...jobRecord(c, job), id: 83_001 + index, jid: job.id, status }
  })
}

export const invitations = new Hono<ApiEnv>().basePath(`/web/${serverPaths.invitations}`)

invitations.get('/', c => {
  const { last_id, count = 15 } = c.var.params
  const all = invitationsOf(c)
  // An absent or unknown last_id gives -1, so the slice begins at 0. With all 19, last_id 83015 is
  // at index 14, and the next page is the last 4.
  const rest = all.slice(all.findIndex(({ id }) => id === Number(last_id)) + 1)
  const data = rest.slice(0, Number(count))
  return ok(c, { data, last_id: data.at(-1)?.id ?? 0, remain: Math.max(0, rest.length - data.length) })
})

/** The open jobs that a member has put up, whom others help to spread them. */
const jobsBy = (c: Context<ApiEnv>, member?: string) =>
  jobMarket(c.var.world).filter(({ by, state }) => by === Number(member) && state === 'open')

export const promotedJobs = new Hono<ApiEnv>().basePath('/open/job/v3')

promotedJobs.get('/gold_account/get_job_list', c => {
  const { post_uid, size = 10 } = c.var.params
  // Without post_uid the comparison is with NaN, which equals no owner, so the list is empty.
  const { items, remain } = pageOf(c, jobsBy(c, post_uid), Number(size))
  return ok(c, { job_cards: items.map(job => ({ ...jobRecord(c, job), jid: job.id })), remain })
})

promotedJobs.get('/job_spread_list', c => {
  const { items, remain } = pageOf(c, jobsBy(c, c.var.params.uid ?? String(c.var.member.id)))
  return ok(c, { data: items.map(job => jobRecord(c, job)), remain })
})
