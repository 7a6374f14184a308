/*
 * Keeps, for each lead, the set of members who have claimed it: following adds the member who
 * asks, and unfollowing removes that member alone.
 */
import { Hono } from 'hono'
import { people } from '../../world/people'
import { leadClaims } from '../../world/saleLeads'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Sales members claim leads, and release them. */
export const claims = new Hono<ApiEnv>().basePath('/web/sdk/member')

claims.get('/member_sale_follow', c => {
  const { world, member, params } = c.var
  const lead = Number(params.uid2)
  if (!people(world).has(lead)) return ok(c, { ret: 0, error_msg: '找不到这条线索' })
  // The old claims are spread into a new Set, so other members keep theirs and a repeated claim
  // leaves one entry.
  leadClaims(world).set(lead, new Set([...(leadClaims(world).get(lead) ?? []), member.id]))
  return ok(c, { ret: 1 })
})

claims.get('/member_sale_unfollow', c => {
  const { world, member, params } = c.var
  // A lead that nobody has claimed has no set, and releasing it still answers ret 1.
  leadClaims(world).get(Number(params.uid2))?.delete(member.id)
  return ok(c, { ret: 1 })
})
