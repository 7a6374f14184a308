/*
 * Answers three questions from the state of the membership alone: whether a trial fits, whether to
 * win the member back, and which notice follows a payment.
 */
import { Hono } from 'hono'
import { memberships } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const trial = new Hono<ApiEnv>().basePath('/open/member')

trial.get('/match_try_member', c => {
  const { world, member } = c.var
  // No membership and a mem_st of 0 both match; an ended one does not.
  return ok(c, { match: Number(!memberships(world).get(member.id)?.mem_st), cost: 3, days: 7 })
})
// Whose membership has ended gets another offer.
trial.get('/deal/show_recall_award', c => {
  const { world, member } = c.var
  return ok(c, { data: Number(memberships(world).get(member.id)?.mem_st === 2) })
})

/** What somebody reads who has just paid. */
trial.get('/pay/success_noti', c => {
  const { mem_id = 0, mem_st } = memberships(c.var.world).get(c.var.member.id) ?? {}
  // Anything but an active membership gives 0. An active one gives 3 for mem_id 9 and otherwise 2.
  return ok(c, { show_type: mem_st !== 1 ? 0 : mem_id === 9 ? 3 : 2 })
})
