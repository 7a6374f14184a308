/*
 * Puts a new post by the signed-in member into the world and returns it as the feed shows it.
 */
import { Hono } from 'hono'
import type { Post } from '../world/posts/Post'
import type { ApiEnv } from './ApiEnv'
import { feedItem } from './feedItem'
import { ok } from './reply'

/** What the native application itself asks for: the app never does. */
export const publish = new Hono<ApiEnv>()

publish.post('/publish', c => {
  const { world, member, params } = c.var
  // The id is one above the highest, which takes for granted that the world already holds a post.
  const post: Post = {
    id: Math.max(...world.posts.map(({ id }) => id)) + 1,
    author: member.id,
    at: Date.now(),
    text: params.text ?? '',
    pictures: [],
    likers: new Map(),
    comments: [],
    crowd: { likes: {}, comments: 0, shares: 0 },
  }
  // The newest post goes to the front.
  world.posts.unshift(post)
  return ok(c, { feed: feedItem(post, world, member) })
})
