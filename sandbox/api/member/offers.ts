/*
 * Decides whether a member sees an offer of membership in a given scene, and reports the state of
 * the membership. The choice rests on stateOf and, after an accepted request, on a mark that armOf
 * leaves in the world.
 */
import { type Context, Hono } from 'hono'
import { lastArm, offeredAfterAccept } from '../../world/addingLimits'
import { memberships } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the network tells of memberships where somebody could use one. */
export const membershipOffers = new Hono<ApiEnv>().basePath('/web/sdk/member')

const stateOf = ({ var: { world, member } }: Context<ApiEnv>) => memberships(world).get(member.id)?.mem_st ?? 0

/** The arm of the experiment: without one there is no offer. */
function armOf(c: Context<ApiEnv>, scene = '') {
  const { world, member } = c.var
  // This stands before the check of the membership, so active members can get an arm at the daily
  // limit too.
  if (scene.endsWith('over_daily_limit')) return lastArm(world).get(member.id) ?? 1
  if (stateOf(c) === 1) return 0
  if (scene !== 'addfr_request_accept') return 1
  // The look must come before the mark. The first call gives 1 and later ones 0, so merely asking
  // for the guide uses up the offer.
  const isFirst = !offeredAfterAccept(world).has(member.id)
  offeredAfterAccept(world).add(member.id)
  return Number(isFirst)
}

membershipOffers.get('/get_high_value_guide', c => {
  const { scene } = c.var.params
  const ab = armOf(c, scene)
  const data = { pay_button_text: stateOf(c) === 2 ? '立即续费' : '去开通' }
  return ok(c, { scene, high_value_guide: { show: Number(ab > 0), ab, data } })
})

membershipOffers.get('/get_member_status', c => ok(c, { mem_st: stateOf(c), isV3: 1 }))

membershipOffers.get('/update_cache_intent_msg', c => ok(c))
