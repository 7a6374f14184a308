import { Hono } from 'hono'
import { questionMarks } from '../../world/posts/questionMarks'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Questions that members follow. */
export const askingFollowing = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/follow_asking')

askingFollowing.post('/', c => {
  const { world, member, params } = c.var
  const { followers } = questionMarks(world, params.topic_id)
  if (params.is_sub === '1') followers.delete(member.id)
  else followers.add(member.id)
  return ok(c)
})
