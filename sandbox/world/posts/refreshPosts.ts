import type { World } from '../createWorld'
import { news, posts } from './posts'

/** Somebody looks for news. Every other time there is a new post on top, until all have come. Answers how many came. */
export function refreshPosts(world: World) {
  const coming = news(world)
  const next = coming.refreshes % 2 === 0 ? coming.posts.shift() : undefined
  if (next) posts(world).unshift({ ...next, at: Date.now() })
  coming.refreshes += 1
  return next ? 1 : 0
}
