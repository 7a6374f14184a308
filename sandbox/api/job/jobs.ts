/*
 * Lists the positions that a person, given as u2, shows on the profile, a page at a time. Each
 * position becomes a card that does not depend on who looks; whether the asking member has sent a
 * resume is added afterwards. Unlike the other job lists, this one does not use jobRecord.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import type { ShowcaseJob } from '@/core/member/getJobList'
import { companies } from '../../world/companies'
import type { World } from '../../world/createWorld'
import { people } from '../../world/people'
import type { Position, PositionState } from '../../world/positions'
import { sentResumes } from '../../world/sentResumes'
import { shownPositions } from '../../world/showcases'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'

export const jobs = new Hono<ApiEnv>().basePath('/web/sdk/jobs')

jobs.get('/showcase_list', c => {
  const { world, member, params } = c.var
  const { items, remain } = pageOf(c, shownPositions(world, Number(params.u2)))
  const sent = sentResumes(world)
  return ok<{ submits: ShowcaseJob[]; remain: number }>(c, {
    submits: items.map(position => {
      const item = job(position, world)
      // The ejid must have the form used when a resume is stored, or the lookup finds nothing.
      return { ...item, deliver_status: Number(sent.has(`${member.id} ${item.ejid}`)) }
    }),
    remain,
  })
})

/**
 * The Record type demands an entry for every state. Only closed changes the status to 2; the
 * others share 1 and are told apart by judge.
 */
const states: Record<PositionState, Pick<ShowcaseJob, 'status' | 'judge'>> = {
  reviewing: { status: 1, judge: 0 },
  open: { status: 1, judge: 1 },
  unverified: { status: 1, judge: 5 },
  closed: { status: 2, judge: 1 },
  rejected: { status: 1, judge: 3 },
}

function job({ id, by, title, degree, years, salary, state }: Position, world: World): ShowcaseJob {
  const [from, to, months] = salary
  // A position names no company, so that of its owner is taken, and the city with it. If the owner
  // or the company is not found, these fields are undefined.
  const company = companies(world).get(people(world).get(by)?.company ?? 0)
  return {
    id,
    ejid: `job-${id}`,
    share_url: `${AppConfig.node}jobs/detail/job-${id}`,
    traceid: `showcase-${by}`,
    uid: by,
    cid: company?.id,
    company: company?.name,
    company_scale: company?.staff,
    city: company?.city,
    position: title,
    degree,
    worktime: years,
    salary_str: `${from / 1000}k-${to / 1000}k/月`,
    salary_share: months,
    ...states[state],
  }
}
