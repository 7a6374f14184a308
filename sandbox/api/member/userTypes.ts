/*
 * Answers two yes-or-no questions about the member, one from the membership entry and one from
 * words in the position.
 */
import { Hono } from 'hono'
import { memberships } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

const recruitment = 5

/** What kind of work members do, as far as pages differ by it. */
export const isRecruiter = new Hono<ApiEnv>().basePath('/open/job/v3/is_user_recruiter')
isRecruiter.get('/', c => {
  // The empty object stands for a member without a membership: both fields are undefined, and the
  // answer is false.
  const { mem_id, mem_st } = memberships(c.var.world).get(c.var.member.id) ?? {}
  return ok(c, { is_recruiter: mem_st === 1 && mem_id === recruitment })
})

export const worksWithPeople = new Hono<ApiEnv>().basePath('/open/member/user_type/is_extroverted_jobs')
worksWithPeople.get('/', c => ok(c, { is_extroverted_jobs: /销售|客户|招聘|经理/.test(c.var.member.position) }))
