/*
 * Lets a member follow or unfollow the posts of another existing member.
 */
import { Hono } from 'hono'
import { people } from '../../world/people'
import { cued } from '../../world/posts/cued'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** Following the posts of other members. */
export const cue = new Hono<ApiEnv>().basePath('/open/feed/v5')

cue.get('/cue_one', c => {
  const { world, member, params } = c.var
  const id = Number(params.cued_uid)
  if (!people(world).has(id)) throw new ApiError(404, '该用户不存在')
  if (id === member.id) throw new ApiError(400, '不能关注自己')
  const followed = cued(world, member.id)
  // Any value but '1' unfollows, an absent one too. Repeating a request changes nothing.
  if (params.follow === '1') followed.add(id)
  else followed.delete(id)
  return ok(c)
})
