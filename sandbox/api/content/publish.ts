import { Hono } from 'hono'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import type { Post } from '../../world/posts/Post'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedItem } from './feedItem'
import { gossipRecord } from './gossipRecord'

/** What the native application itself asks for: the app never does. */
export const publish = new Hono<ApiEnv>().basePath('/open/host')

publish.post('/publish', c => {
  const { world, member, params } = c.var
  const { text = '', anonymous } = params
  const written = { author: member.id, at: Date.now(), text, pictures: [] }

  if (anonymous === '1') {
    const crowd = { likes: 0, comments: 0, shares: 0 }
    const more = { name: '匿名同事', topics: [], likers: new Set<number>(), followers: new Set<number>(), state: {} }
    const post: AnonymousPost = { id: nextId(gossips(world)), ...written, ...more, crowd }
    gossips(world).unshift(post)
    return ok(c, { gossip: gossipRecord(post, world, member) })
  }
  const crowd = { likes: {}, comments: 0, shares: 0 }
  const post: Post = { id: nextId(posts(world)), ...written, likers: new Map(), comments: [], crowd }
  posts(world).unshift(post)
  return ok(c, { feed: feedItem(post, world, member) })
})

const nextId = (known: { id: number }[]) => Math.max(...known.map(({ id }) => id)) + 1
