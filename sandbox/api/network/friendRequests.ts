/*
 * Handles asking somebody to become a friend: a question beforehand, one request, and several at
 * once. Requests are kept in a map whose keys name who asks and then who is asked, and whose
 * values are the task ids. The question beforehand adds no request but may note a limit that was
 * met; the other two routes add to the map.
 */
import { type Context, Hono } from 'hono'
import { lastArm, refusals } from '../../world/addingLimits'
import { closedTo, costQuota, friendRequests } from '../../world/friendRequests'
import { ownUser } from '../../world/ownUser'
import type { ApiEnv } from '../ApiEnv'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'

export const friendRequestsApi = new Hono<ApiEnv>().basePath('/open/contact/v4')

const isVerified = ({ var: { world, member } }: Context<ApiEnv>) => ownUser(world, member.id).judge === 1

/** What a refused request is about: 2 for the daily limit of who is not verified, 4 for that of who is. */
function refusalOf(c: Context<ApiEnv>, id: number) {
  const { world, member } = c.var
  const refusal = refusals(world).get(id)
  // Spreading undefined adds nothing, so the answer of the caller stays as it is.
  if (!refusal) return undefined
  if (refusal.kind === 'forbidden')
    return { allow: 0, forbidden: 1, error_msg: '对方多次未回应你的申请，暂时不能再添加' }
  // Noted for the member who asks, and only for a limit: a forbidden request has returned above.
  lastArm(world).set(member.id, refusal.arm)
  return {
    allow: 0,
    limit_state: isVerified(c) ? 4 : 2,
    figure: refusal.figure ?? 0,
    error_msg: '今天的好友申请已达上限，请明天再试',
  }
}

friendRequestsApi.get('/pre_init_req', c => {
  const { world, member, params } = c.var
  const { id, name } = viewedPerson(c, params.u2)
  const isClosed = closedTo(world).has(id)
  // The refusal is spread after `allow` and `error_msg` and so replaces them: an open person with
  // a refusal ends up with `allow` 0. In the count of requests, the space after the id keeps
  // member 100 from counting those of 1001.
  return ok(c, {
    allow: isClosed ? 0 : 1,
    error_msg: isClosed ? `${name}暂时不接受好友申请` : undefined,
    special_quota: costQuota(world).has(id) ? { tip: `添加${name}需使用1次专属额度，确定申请吗？` } : undefined,
    ...refusalOf(c, id),
    // Whoever has no company yet is asked to say more about himself.
    card: { id: member.id, status: member.company ? 1 : 2 },
    base_cnt: [...friendRequests(world).keys()].filter(key => key.startsWith(`${member.id} `)).length,
  })
})

friendRequestsApi.get('/init_req', c => {
  const { world, member, params } = c.var
  const requests = friendRequests(world)
  const key = `${member.id} ${viewedPerson(c, params.u2).id}`
  // Has to come before the write, or a second request would give the first one another task id.
  if (requests.has(key)) throw new ApiError(20301, '已经申请过了，请等待对方通过')
  // The size is read before the entry goes in, so with an empty map the first request gets 7001
  // and the next 7002.
  requests.set(key, 7001 + requests.size)
  return ok(c, { taskid: requests.get(key) })
})

/** Several people at once. Who was asked before is left out. */
friendRequestsApi.get('/init_multi', c => {
  const { world, member, params } = c.var
  const requests = friendRequests(world)
  // Empty pieces are dropped first, so a lone comma counts as nobody chosen.
  const asked = (params.us ?? '').split(',').filter(Boolean)
  if (asked.length === 0) throw new ApiError(20300, '请先选择要添加的人')
  for (const u2 of asked) {
    const key = `${member.id} ${viewedPerson(c, u2).id}`
    // A pair that is known is passed over instead of raising an error, so one earlier request does
    // not stop the others. The size is read anew each time: with two requests stored, the next two
    // get 7003 and 7004.
    if (!requests.has(key)) requests.set(key, 7001 + requests.size)
  }
  return ok(c)
})
