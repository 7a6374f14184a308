import { worldPart } from '../worldPart'
import { makeFreshPosts, makePosts } from './makePosts'

/** In the order of the home feed. */
export const posts = worldPart(({ start }) => makePosts(start))

/** What is not posted yet, and how often somebody has looked for it. */
export const news = worldPart(({ start }) => ({ posts: makeFreshPosts(start), refreshes: 0 }))
