/*
 * Serves the member's history with jobs: the resumes sent, the course of one application and the
 * jobs browsed. The lists start from sets of marks, each made of member id and ejid, and find the
 * jobs through the same text. The state and age of an application are stored under that key too.
 * Times are counted back from the start of the world, not from the present.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { applications } from '../../world/applications'
import { everyJob } from '../../world/internships'
import { browsedJobs } from '../../world/jobMarks'
import { people } from '../../world/people'
import { sentResumes } from '../../world/sentResumes'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { ejidOf, jobRecord } from './jobRecord'

const day = 24 * 60 * 60 * 1000

/** The jobs that the member has marked so, the last one first. */
function marked(c: Context<ApiEnv>, marks: Set<string>) {
  // The keys carry this member's id only, so the marks of other members find no job and flatMap
  // drops them. A Set keeps the order of adding, and a mark added again stays in its first place.
  const jobs = new Map(everyJob(c.var.world).map(job => [`${c.var.member.id} ${ejidOf(job)}`, job]))
  return [...marks].reverse().flatMap(mark => jobs.get(mark) ?? [])
}

/**
 * A resume sent without an application entry counts as state 1, sent at the moment the world
 * starts.
 */
const applicationOf = ({ var: { world, member } }: Context<ApiEnv>, ejid: string) =>
  applications(world).get(`${member.id} ${ejid}`) ?? { state: 1, daysAgo: 0 }

export const deliveries = new Hono<ApiEnv>().basePath('/open/job/v3')

deliveries.get('/get_my_submitted_resume', c => {
  const { items, remain } = pageOf(c, marked(c, sentResumes(c.var.world)))
  const data = items.map(job => {
    const { state, isNew = false, daysAgo } = applicationOf(c, ejidOf(job))
    return { ...jobRecord(c, job), status: state, isNew, time: timeAgo(c.var.world.start - daysAgo * day) }
  })
  return ok(c, { data, remain })
})

deliveries.get('/delivery_guide_popup_close', c => ok(c))

/** What became of one resume, the newest first, and who has it. */
export const deliveryProcess = new Hono<ApiEnv>().basePath(`/web/${serverPaths.deliveryProcess}`)

deliveryProcess.get('/', c => {
  const { world, params } = c.var
  const job = everyJob(world).find(job => ejidOf(job) === params.ejid)
  if (!job) throw new ApiError(1, '投递记录不存在')
  const { state, daysAgo } = applicationOf(c, ejidOf(job))
  const creator = people(world).get(job.by)
  const record = jobRecord(c, job)
  // The present state comes first and state 1 a day before it. State 10 with daysAgo 2 gives state
  // 10 two days before the start and state 1 three days before it. In state 1 the Set folds both
  // into one step.
  const steps = [...new Set([state, 1])].map((status, index) => ({
    status,
    time: timeAgo(world.start - (daysAgo + index) * day),
  }))
  return ok(c, {
    job_info: {
      ...record,
      active_state: '本周活跃',
      user: { ...record.user, id: job.by, position: creator?.position, company: record.company },
    },
    has_chated: state === 10,
    steps,
  })
})

/** Another server, which says in another way that all is well. */
export const browsedList = new Hono<ApiEnv>().basePath('/open/enterprise/job_browse_list')
browsedList.get('/', c => {
  const { items, remain } = pageOf(c, marked(c, browsedJobs(c.var.world)))
  return c.json({ code: 0, data: items.map(job => jobRecord(c, job)), remain })
})
