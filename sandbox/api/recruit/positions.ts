import { type Context, Hono } from 'hono'
import type { OfferedJob } from '../../world/jobMarket'
import { applicantsOf } from '../../world/recruit/applicants'
import { ownPositions } from '../../world/recruit/ownPositions'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

/** A position as who hires for it sees it. */
export function positionRecord(c: Context<ApiEnv>, job: OfferedJob) {
  const { world, member } = c.var
  const [from, to] = job.salary
  const waiting = applicantsOf(world, member.id).filter(({ job: id, rstatus }) => id === job.id && rstatus < 2)
  return {
    id: job.id,
    jid: job.id,
    ejid: ejidOf(job),
    name: job.title,
    province: job.province,
    city: job.city,
    degree_str: job.degree,
    work_time_str: job.years,
    salary_info: `${from / 1000}k-${to / 1000}k/月`,
    apply_cnt: waiting.length,
  }
}

export const projects = new Hono<ApiEnv>().basePath('/open/enterprise')

projects.get('/project/list', c => {
  const own = ownPositions(c.var.world, c.var.member.id)
  const { items } = pageOf(c, own, Number(c.var.params.size ?? 20))
  return ok(c, { code: 0, data: { project_list: items.map(job => positionRecord(c, job)), total: own.length } })
})

projects.get('/project/get', c => {
  const own = ownPositions(c.var.world, c.var.member.id)
  const job = own.find(({ id }) => id === Number(c.var.params.project_id))
  return job ? ok(c, { code: 0, data: positionRecord(c, job) }) : c.json({ code: 404, msg: '职位不存在' })
})

projects.get('/manager/account', c => ok(c, { code: 0, data: { super_exposure_balance: 5 } }))
