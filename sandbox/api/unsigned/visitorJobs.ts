/*
 * Lists jobs for somebody without a session, through the same `jobRecord` that describes a single
 * job, but without its recommending friend.
 */
import { omit } from 'es-toolkit'
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import type { ApiEnv } from '../ApiEnv'
import { jobRecord } from '../job/jobRecord'
import { jobsFor } from '../job/recommendedJobs'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

const nobody = { id: 0, name: '', gender: 'female', position: '', city: '', school: '' } as const

/** What somebody sees who has not signed in. */
export const visitorJobs = new Hono<ApiEnv>().basePath(`/web/${serverPaths.visitorJobs}`)

visitorJobs.get('/', c => {
  // These are the two values that `signIn` sets for a member. They are set here before `c` goes to
  // the helpers.
  c.set('member', nobody)
  c.set('params', c.req.query())
  // The cut comes before the paging, so a visitor can page through 30 jobs at most.
  const { items, remain } = pageOf(c, jobsFor(c).slice(0, 30))
  // Nobody has friends there who recommend anything.
  const job_list = items.map(job => omit(jobRecord(c, job), ['rec_user', 'rec_text']))
  return ok(c, { job_list, remain: remain > 0 })
})
