/*
 * Reports how many friend requests a member has left and pays out rewards for tasks. The balance
 * is worked out anew on each call from the requests in the world and from quotaOf, so nothing here
 * has to be counted down.
 */
import { Hono } from 'hono'
import { friendRequests } from '../../world/friendRequests'
import { memberships } from '../../world/memberships'
import { freeRequests, quotaOf, quotaTasks, receiveAward } from '../../world/requestQuota'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** How many people a member may still ask to be friends, and how to earn more. */
export const requestQuota = new Hono<ApiEnv>().basePath('/web/n/platform/api/member')

requestQuota.get('/req_balance', c => {
  const { world, member } = c.var
  const { member: ofMembership, expiredDays, reward } = quotaOf(world, member.id)
  // The keys begin with the id of whoever asked. The space after it keeps member 100 from being
  // charged for the requests of member 1001.
  const asked = [...friendRequests(world).keys()].filter(key => key.startsWith(`${member.id} `)).length
  // Beyond the free number this stays at 0, so an overrun does not eat into the reward or the
  // membership's share. The daily figure is held the same way: 12 requests give 0, not -2.
  const free = Math.max(0, freeRequests - asked)
  return ok(c, {
    day_quota_valid: Math.max(0, 10 - asked),
    month_quota_valid: free + reward + ofMembership,
    month_quota_base_remain: free,
    month_quota_base: freeRequests,
    reward_quota_remain: reward,
    reward_quota: reward,
    mem_quota_remain: ofMembership,
    mem_st: memberships(world).get(member.id)?.mem_st ?? 0,
    mem_expire_days: expiredDays,
  })
})

requestQuota.get('/get_quota_tasks', c => ok(c, quotaTasks(c.var.world)))

requestQuota.get('/receive_quota_award', c => {
  const { world, member, params } = c.var
  // The call both tries to grant the award and tells whether it did.
  if (!receiveAward(world, member.id, params.act_type)) throw new ApiError(30040, '任务还没有完成')
  return ok(c)
})
