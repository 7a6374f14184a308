/*
 * Lists the finer directions that suit a job and stores the ones chosen. Both routes find the job
 * through jobOf, among the member's own jobs only.
 */
import { Hono } from 'hono'
import { readWorkExp } from '@/core/member/WorkExp'
import { careers } from '../../world/careers'
import { directions } from '../../world/industries'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** The finer directions of a job. */
export const subMajors = new Hono<ApiEnv>().basePath('/web/sdk/profile/forward')

const jobOf = ({ world, member, params }: ApiEnv['Variables']) =>
  careers(world)
    .get(member.id)
    ?.work_exp.find(({ id }) => String(id) === params.work_exp_id)

subMajors.get('/get_work_exp_sub_major_tags', c => {
  const job = jobOf(c.var)
  // A code in the request wins over the first one of the job's major, so tags can be listed even
  // when no job is found.
  const code = c.var.params.mj_code ?? job?.major?.[0]?.[0]?.code
  const chosen = job?.subMajors?.map(({ mj_code }) => mj_code)
  const finer = directions.find(direction => direction.code === code)?.sub ?? []
  const tags = finer.map(({ code, name }) => ({
    tag_name: name,
    mj_code: code,
    major_tags_id: `t${code}`,
    selected: Number(chosen?.includes(code) ?? false),
    children: [],
  }))
  return ok(c, { data: tags })
})

subMajors.get('/add_user_major_tags', c => {
  const job = jobOf(c.var)
  if (!job) throw new ApiError(404, '没有找到这段经历')
  // The choice replaces the earlier one, and no parameter at all clears it. Malformed JSON throws
  // before the job is touched.
  job.subMajors = readWorkExp({ subMajors: JSON.parse(c.var.params.major_tags ?? '[]') })?.subMajors
  return ok(c)
})
