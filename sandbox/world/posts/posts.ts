import type { World } from '../createWorld'
import { worldPart } from '../worldPart'
import { makeCardPosts, makeFreshPosts, makePosts } from './makePosts'
import type { Post } from './Post'

/** In the order of the home feed. */
export const posts = worldPart(({ start }) => makePosts(start))

/** Posts that lists draw with cards of their own. */
export const cardPosts = worldPart(({ start }) => makeCardPosts(start))

export const everyPost = (world: World) => [...posts(world), ...cardPosts(world)]

export function removePost(world: World, post: Post) {
  for (const list of [posts(world), cardPosts(world)]) {
    if (list.includes(post)) list.splice(list.indexOf(post), 1)
  }
}

/** What is not posted yet, and how often somebody has looked for it. */
export const news = worldPart(({ start }) => ({ posts: makeFreshPosts(start), refreshes: 0 }))
