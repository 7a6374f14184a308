import type { Context } from 'hono'
import type { Post } from '../../world/posts/Post'
import { everyPost, news, posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { sentPictures } from './sentPictures'

/** Puts what the member has written at the top of the home feed. */
export function addPost(c: Context<ApiEnv>, card?: Post['card']) {
  const { world, member, params } = c.var
  // Those that are still to come have their numbers.
  const known = [...everyPost(world), ...news(world).posts]
  const post: Post = {
    id: Math.max(...known.map(({ id }) => id)) + 1,
    author: member.id,
    at: Date.now(),
    text: params.text ?? '',
    pictures: sentPictures(world, params.pictures),
    likers: new Map(),
    comments: [],
    crowd: { likes: {}, shares: 0 },
    card,
  }
  posts(world).unshift(post)
  return post
}
