import type { World } from '../createWorld'
import { news, posts } from './posts'

/** Somebody looks for news. Every other time there is a new post on top, until all have come. Answers how many came. */
export function refreshPosts(world: World) {
  const coming = news(world)
  const next = coming.refreshes % 2 === 0 ? coming.posts[0] : undefined
  coming.refreshes += 1
  return next && bringPost(world, next.id) ? 1 : 0
}

/** A post comes now, if it is one of those to come. */
export function bringPost(world: World, id: number) {
  const coming = news(world)
  const post = coming.posts.find(post => post.id === id)
  if (!post) return undefined
  coming.posts = coming.posts.filter(other => other !== post)
  const come = { ...post, at: Date.now() }
  posts(world).unshift(come)
  return come
}
