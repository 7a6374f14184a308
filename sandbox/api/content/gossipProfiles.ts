/*
 * Adds posts to, or takes them from, the set a member shows on the page of the community identity.
 * The menus in gossipMenu and gossipRecord read the same set to offer the opposite step.
 */
import { Hono } from 'hono'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Who members are when they write anonymously. */
export const gossipProfiles = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

gossipProfiles.get('/add_profile_gossip', c => {
  const { world, member, params } = c.var
  memberGossip(world, member.id).shown.add(Number(params.gid))
  return ok(c)
})

gossipProfiles.get('/del_profile_gossip', c => {
  const { world, member, params } = c.var
  memberGossip(world, member.id).shown.delete(Number(params.gid))
  return ok(c)
})

gossipProfiles.post('/circle/open_newcomer_card', c => c.json({ ret: 'true' }))
