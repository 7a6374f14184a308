/*
 * Notes that the member has seen a post, in the world's visitor sets. An unknown post and the
 * member's own are passed over, and the reply is the same.
 */
import { Hono } from 'hono'
import { everyPost } from '../../world/posts/posts'
import { postVisitors } from '../../world/productPosts'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const visitors = new Hono<ApiEnv>().basePath('/open/feed')

visitors.post('/v6/add_visitor', c => {
  const { world, member, params } = c.var
  const post = everyPost(world).find(({ id }) => id === Number(params.fid))
  if (post && post.author !== member.id) {
    // The first visitor of a post starts its set, and a repeated visit adds nothing.
    const known = postVisitors(world).get(post.id) ?? new Set()
    postVisitors(world).set(post.id, known.add(member.id))
  }
  return ok(c)
})
