import { type Context, Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findGossip } from './findGossip'

/** What members do to posts of their circle, and owners of circles to those of others. */
export const circleOwner = new Hono<ApiEnv>().basePath('/open/gossip/v3')

/** Whoever wrote it, 林晚 keeps the circle of her colleagues. */
const owners = new Map([[302, 1001]])

const isOwner = (c: Context<ApiEnv>) => owners.get(findGossip(c).circle?.company ?? 0) === c.var.member.id

circleOwner.get('/circle_menu_options', c => ok(c, { data: { is_admin: isOwner(c) ? 1 : 0 } }))

circleOwner.post('/change_excellent', c => {
  if (!isOwner(c)) return ok(c, { data: { ret: 0, msg: '只有圈主可以推荐' } })
  findGossip(c).state.is_excellent_gossip = c.var.params.state === '1' ? 2 : 0
  return ok(c, { data: { ret: 1 } })
})

function changeVisibility(c: Context<ApiEnv>) {
  if (findGossip(c).author !== c.var.member.id) throw new ApiError(30403, '只能设置自己的帖子')
  return ok(c)
}

circleOwner.post('/change_company_visible', changeVisibility)
circleOwner.post('/change_intern_visible', changeVisibility)
