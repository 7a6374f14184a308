/*
 * Serves the profile editors: the member's stored jobs and studies, sample texts to write from,
 * and a check of employer and title. The two lists are read afresh from `careers` at each request,
 * and a member without a career gets an empty list.
 */
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the editors of jobs and studies ask for beside the member's own record. */
export const experiences = new Hono<ApiEnv>().basePath('/open/user/v5')

experiences.get('/pfile/work_exp', c => ok(c, { work_exp: careers(c.var.world).get(c.var.member.id)?.work_exp ?? [] }))
experiences.get('/pfile/education', c =>
  ok(c, { education: careers(c.var.world).get(c.var.member.id)?.education ?? [] }),
)

const examples = {
  work: [
    '负责核心业务的后端开发，把接口的平均耗时从 300 毫秒降到 80 毫秒。',
    '从零搭建客服团队，半年内满意度升到 96%。',
  ],
  edu: ['主修数据结构与操作系统，毕业设计获校级优秀。'],
}
// Any `bg` other than `edu`, a missing one included, gets the samples for jobs.
experiences.get('/enrich_sample', c =>
  ok(c, {
    examples: examples[c.var.params.bg === 'edu' ? 'edu' : 'work'].map(text => ({ text })),
    tags: ['学生会', '奖学金'],
  }),
)

experiences.get('/check_big_company_and_high_position', c => {
  const { company_name, position = '' } = c.var.params
  const company = [...companies(c.var.world).values()].find(({ name, fullName }) =>
    [name, fullName].includes(company_name ?? ''),
  )
  // Both halves must hold: 产品总监 in a company of 1000-9999人 gives 1, 产品经理 in the same company gives
  // 0.
  const isGoal = company?.staff === '1000-9999人' && /总监|总裁/.test(position)
  return ok(c, { is_big_company_goal_position: Number(isGoal) })
})
