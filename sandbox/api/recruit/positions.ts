/*
 * Shows a recruiter his positions, as a list or singly. Both routes build their answer with
 * positionRecord, which adds the name of the company and the state of the applications. Looking up
 * one position reaches further than the list, as findPosition also searches the job market.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { jobMarket, type OfferedJob } from '../../world/jobMarket'
import { applicantsOf } from '../../world/recruit/applicants'
import { allPositions, ownPositions } from '../../world/recruit/ownPositions'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

/** A position as who hires for it sees it. */
export function positionRecord(c: Context<ApiEnv>, job: OfferedJob) {
  const { world, member } = c.var
  const [from, to, months] = job.salary
  // Applications count as waiting while rstatus is below 2, and a single one at 0 is enough to set
  // the badge.
  const waiting = applicantsOf(world, member.id).filter(({ job: id, rstatus }) => id === job.id && rstatus < 2)
  // Salaries are stored in single units and shown in thousands: 15000 and 25000 give "15k-25k/月".
  return {
    id: job.id,
    jid: job.id,
    ejid: ejidOf(job),
    name: job.title,
    company: companies(world).get(job.company ?? member.company ?? 0)?.name,
    province: job.province,
    city: job.city,
    degree_str: job.degree,
    work_time_str: job.years,
    salary_info: `${from / 1000}k-${to / 1000}k/月`,
    salary_min: from / 1000,
    salary_max: to / 1000,
    salary_share: months,
    apply_cnt: waiting.length,
    badge: Number(waiting.some(({ rstatus }) => rstatus === 0)),
  }
}

export const projects = new Hono<ApiEnv>().basePath('/open/enterprise')

projects.get('/project/list', c => {
  const own = ownPositions(c.var.world, c.var.member.id)
  const { items } = pageOf(c, own, Number(c.var.params.size ?? 20))
  // The total is that of the whole list and not of the page.
  return ok(c, { code: 0, data: { project_list: items.map(job => positionRecord(c, job)), total: own.length } })
})

/** One of the member's own, or else any that is offered: samples name some. */
export function findPosition({ var: { world, member } }: Context<ApiEnv>, isMeant: (job: OfferedJob) => boolean) {
  // The member's own positions are searched first, so they win over a market job that matches as
  // well.
  return allPositions(world, member.id).find(isMeant) ?? jobMarket(world).find(isMeant)
}

projects.get('/project/get', c => {
  const { project_id, ejid } = c.var.params
  // If ejid is given, project_id is ignored.
  const job = findPosition(c, job => (ejid ? ejidOf(job) === ejid : job.id === Number(project_id)))
  // The failure is told by the code in the body; the HTTP status stays 200.
  return job ? ok(c, { code: 0, data: positionRecord(c, job) }) : c.json({ code: 404, msg: '职位不存在' })
})
