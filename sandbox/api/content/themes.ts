/*
 * Lets a member follow or leave a theme by changing the theme's own set of followers.
 */
import { Hono } from 'hono'
import { themes } from '../../world/posts/themes'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const themesApi = new Hono<ApiEnv>().basePath('/open/feed')

themesApi.get('/v5/follow_theme', c => {
  const { world, member, params } = c.var
  const followers = themes(world).get(Number(params.theme_id))?.followers
  if (!followers) throw new ApiError(30404, '该话题已下线')

  const follows = params.follow === '1'
  // Asking for the state that already holds is an error in both directions, so following twice
  // gives 21010 and leaves the set alone.
  if (followers.has(member.id) === follows) throw new ApiError(21010, follows ? '已经关注过了' : '还没有关注')
  if (follows) followers.add(member.id)
  else followers.delete(member.id)
  return ok(c)
})
