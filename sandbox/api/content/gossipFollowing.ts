/*
 * Lets a member follow the writer of an anonymous post by guid, kept in the member's authors, from
 * which gossipRecord sets follow_author. Without a nickname nothing is stored, and the answer is
 * follow_status 0 with a tip.
 */
import { Hono } from 'hono'
import { hasNickname, memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const gossipFollowing = new Hono<ApiEnv>().basePath('/open/go_tamsk/external/v2')

gossipFollowing.post('/follow_one', c => {
  const { world, member, params } = c.var
  if (!hasNickname(world, member.id)) return ok(c, { follow_status: 0, tips: '先设置一个社区昵称吧' })
  const { authors } = memberGossip(world, member.id)
  if (params.is_follow === '1') authors.add(params.target_guid ?? '')
  else authors.delete(params.target_guid ?? '')
  return ok(c, { follow_status: 1 })
})
