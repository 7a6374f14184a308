import { Hono } from 'hono'
import type { Post } from '../../world/posts/Post'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedItem } from './feedItem'

/** What the native application itself asks for: the app never does. */
export const publish = new Hono<ApiEnv>().basePath('/open/host')

publish.post('/publish', c => {
  const { world, member, params } = c.var
  const post: Post = {
    id: Math.max(...posts(world).map(({ id }) => id)) + 1,
    author: member.id,
    at: Date.now(),
    text: params.text ?? '',
    pictures: [],
    likers: new Map(),
    comments: [],
    crowd: { likes: {}, comments: 0, shares: 0 },
  }
  posts(world).unshift(post)
  return ok(c, { feed: feedItem(post, world, member) })
})
