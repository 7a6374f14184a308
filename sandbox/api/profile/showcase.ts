/*
 * Keeps what a profile shows beside the career: positions can be taken off it, and demands can be
 * added, listed by page and deleted. Demands live in one list for the whole world, each with its
 * author in by, so the listing has to filter. Universal windows are accepted but not stored, and
 * their list is always empty.
 */
import { Hono } from 'hono'
import type { Cooperation } from '@/page/profile/showcase/showcaseApi'
import { positions } from '../../world/positions'
import { demandKinds, demands, showcaseMarks } from '../../world/showcases'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { judgeWords } from './judgeWords'

/** The positions and demands that a profile shows. */
export const showcase = new Hono<ApiEnv>().basePath('/web/sdk')

showcase.get('/profile/upload_showcase_guide', c => {
  const { world, member } = c.var
  showcaseMarks(world).asked.add(member.id)
  return ok(c)
})

/** Told once, to who has positions there. */
const told = new Set<object>()
showcase.get('/profile/get_profile_jobs_tips', c => {
  const { world, member } = c.var
  // The world has to be looked up before the next line adds it; the other way round, the answer
  // would always be 0.
  const isFirst = positions(world).some(({ by }) => by === member.id) && !told.has(world)
  told.add(world)
  return ok(c, { data: { show: Number(isFirst) } })
})

showcase.post('/jobs/remove_showcase_job', c => {
  const { world, params } = c.var
  // Marks are kept by the bare number: "job-12" is stored as 12.
  showcaseMarks(world).removed.add(Number(params.ejid?.replace('job-', '')))
  return ok(c)
})

showcase.post('/profile/add_cooperation', c => {
  const { world, member, params } = c.var
  const { title = '', desc = '', demand_type, target_type } = params
  judgeWords(world, { title, description: desc })
  // The sample members have no windows beside their demands.
  if (target_type === 'universal_window') return ok(c)
  // One above the highest id, so 3 and 7 give 8. The 0 makes an empty list start at 1, where
  // Math.max of nothing would be -Infinity.
  const id = Math.max(0, ...demands(world).map(({ id }) => id)) + 1
  // Looking the kind up both checks the string and gives it the narrower type that a demand needs.
  const kind = demandKinds.find(kind => kind === demand_type)
  if (!kind || !title) throw new ApiError(30096, '请填写完整的需求')
  demands(world).unshift({ id, by: member.id, kind, title, desc })
  return ok(c)
})

showcase.get('/profile/cooperation_list', c => {
  const { world, member, params } = c.var
  const own = demands(world).filter(({ by }) => by === Number(params.uid ?? member.id))
  // This list is asked for with pages from 1, so page 1 is passed on as "0". It must be set before
  // pageOf, which gets only the context and the list.
  c.set('params', { ...params, page: String(Number(params.page ?? 1) - 1) })
  const cooperate_infos = pageOf(c, own).items.map(
    ({ id, title, desc, kind }): Cooperation => ({ id, title, desc, demand_type: kind, time: '本周发布' }),
  )
  return ok(c, { data: { cooperate_infos } })
})
showcase.get('/profile/universal_window_list', c => ok(c, { data: { cooperate_infos: [] } }))

showcase.post('/profile/delete_cooperation', c => {
  const { world, params } = c.var
  const at = demands(world).findIndex(({ id }) => String(id) === params.cooperate_id)
  if (at >= 0) demands(world).splice(at, 1)
  return ok(c)
})
showcase.post('/profile/delete_universal_window', c => ok(c))
