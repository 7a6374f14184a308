import { Hono } from 'hono'
import { memberships } from '../../world/memberships'
import { visitorUnlocks } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the pages of the member centre sell. */
export const memberCentre = new Hono<ApiEnv>().basePath('/web/bizmember/buy')

memberCentre.get('/membership', c => {
  const { world, member } = c.var
  memberships(world).set(member.id, { mem_id: 3, mem_st: 1, vip_level: 1, vip_score: 0, vip_status: 1 })
  return ok(c)
})

memberCentre.get('/unlocks', c => {
  const { world, member } = c.var
  const unlocks = visitorUnlocks(world).get(member.id)
  visitorUnlocks(world).set(member.id, { ...unlocks, equity_left: (unlocks?.equity_left ?? 0) + 5 })
  return ok(c)
})
