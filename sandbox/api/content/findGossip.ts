import type { Context } from 'hono'
import { gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { ApiError } from '../reply'

export function findGossip(c: Context<ApiEnv>, id = c.var.params.gid) {
  const post = gossips(c.var.world).find(post => String(post.id) === id)
  if (!post) throw new ApiError(30023, '该帖子已被删除')
  return post
}
