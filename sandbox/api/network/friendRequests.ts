import { Hono } from 'hono'
import { closedTo, costQuota, friendRequests } from '../../world/friendRequests'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const friendRequestsApi = new Hono<ApiEnv>().basePath('/open/contact/v4')

friendRequestsApi.get('/pre_init_req', c => {
  const { world, member, params } = c.var
  const asked = people(world).get(Number(params.u2))
  if (!asked) throw new ApiError(404, '该用户不存在')
  return ok(c, {
    allow: closedTo(world).has(asked.id) ? 0 : 1,
    error_msg: closedTo(world).has(asked.id) ? `${asked.name}暂时不接受好友申请` : undefined,
    special_quota: costQuota(world).has(asked.id)
      ? { tip: `添加${asked.name}需使用1次专属额度，确定申请吗？` }
      : undefined,
    // Whoever has no company yet is asked to say more about himself.
    card: { id: member.id, status: member.company ? 1 : 2 },
    base_cnt: [...friendRequests(world).keys()].filter(key => key.startsWith(`${member.id} `)).length,
  })
})

friendRequestsApi.get('/init_req', c => {
  const { world, member, params } = c.var
  const requests = friendRequests(world)
  const key = `${member.id} ${params.u2}`
  if (requests.has(key)) throw new ApiError(20301, '已经申请过了，请等待对方通过')
  requests.set(key, 7001 + requests.size)
  return ok(c, { taskid: requests.get(key) })
})
