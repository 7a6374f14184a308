/*
 * Gives a fixed reply on each path: success, refusals with various codes, a page, a late answer.
 * Only `/buy` leaves a trace, as it stores a membership in the world that other routers read too.
 */
import { Hono } from 'hono'
import { memberships } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { htmlPage, pause } from '../imitateMood'
import { ApiError, loginExpired, ok } from '../reply'

/** One path for each way in which a reply can be: the check page asks for them side by side. */
export const check = new Hono<ApiEnv>().basePath('/open/check')

/**
 * Shared by the two refusals that ask for verification, which differ in their code and in the
 * third argument.
 */
const blocked = { block_info: { type: 'slide', ticket: 'check' } }

check.get('/ok', c => ok(c, { greeting: '你好' }))
check.get('/refused', () => {
  throw new ApiError(30023, '该动态已被删除')
})
check.get('/20001', () => {
  throw new ApiError(20001, '登录已过期，请重新登录')
})
check.get('/20002', () => {
  throw loginExpired()
})
check.get('/30000', () => {
  throw new ApiError(30000, '操作太频繁，请完成验证', 200, blocked)
})
check.get('/429', () => {
  throw new ApiError(429, '操作太频繁，请完成验证', 429, blocked)
})
check.get('/buy', c => {
  const { world, member } = c.var
  memberships(world).set(member.id, { mem_id: 3, mem_st: 1, vip_level: 1, vip_score: 0, vip_status: 1 })
  return ok(c)
})
// Built by hand, without `ok`, so this reply has exactly these two fields.
check.get('/code', c => c.json({ code: 0, data: { greeting: '你好' } }))
check.get('/page', htmlPage)
check.get('/late', async c => {
  await pause(11_000)
  return ok(c)
})
