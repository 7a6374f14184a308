/*
 * Looks up an anonymous post among gossips and company reviews alike and throws 30023 when neither
 * has it, so callers need no check of their own.
 */
import type { Context } from 'hono'
import { reviewGossips } from '../../world/company/companyReviews'
import { gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { ApiError } from '../reply'

export function findGossip(c: Context<ApiEnv>, id = c.var.params.gid) {
  const { world } = c.var
  const post = [...gossips(world), ...reviewGossips(world)].find(post => String(post.id) === id)
  if (!post) throw new ApiError(30023, '该帖子已被删除')
  return post
}
