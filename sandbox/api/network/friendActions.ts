/*
 * Accepts friend requests, ends friendships, and lowers or asks to raise the level of a friend. A
 * friendship stands in the sets of both people, so both are changed together, while requests are
 * keyed by who asks and then who is asked.
 */
import { type Context, Hono } from 'hono'
import { friendLevel, levelRequests, setFriendLevel } from '../../world/friendLevels'
import { friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import type { ApiEnv } from '../ApiEnv'
import { viewedPerson } from '../profile/basic'
import { ApiError, ok } from '../reply'

/** What friends, and those who want to be, ask of one another. */
export const friendActions = new Hono<ApiEnv>().basePath('/open/contact/v3')

const other = (c: Context<ApiEnv>) => viewedPerson(c, c.var.params.u2).id

friendActions.get('/verify_req', c => {
  const { world, member } = c.var
  const id = other(c)
  // The other person comes first in the key, as the one who asked. `delete` tells whether there
  // was such a request, so checking and using it up are one step, and accepting it a second time
  // fails.
  if (!friendRequests(world).delete(`${id} ${member.id}`)) throw new ApiError(404, '该好友申请已失效')
  friends(world).get(id)?.add(member.id)
  friends(world).get(member.id)?.add(id)
  return ok(c)
})

friendActions.get('/break', c => {
  const { world, member } = c.var
  const id = other(c)
  friends(world).get(id)?.delete(member.id)
  friends(world).get(member.id)?.delete(id)
  return ok(c)
})

friendActions.get('/init_declv', c => {
  const { world, member, params } = c.var
  // This takes effect at once, whereas a higher level only leaves a request behind.
  setFriendLevel(world, other(c), member.id, Number(params.lv))
  return ok(c)
})

friendActions.get('/init_inclv', c => {
  const { world, member, params } = c.var
  const id = other(c)
  const lv = Number(params.lv)
  if (friendLevel(world, id, member.id) >= lv) throw new ApiError(20302, '你们已经是这个级别的好友')
  // The size is read before the entry goes in, so the first request gets 7200 and one to another
  // person after it 7201.
  levelRequests(world).set(`${member.id} ${id}`, { id: 7200 + levelRequests(world).size, lv })
  return ok(c)
})
