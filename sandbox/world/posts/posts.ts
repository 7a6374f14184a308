import { dropReview, reviewPosts } from '../company/companyReviews'
import type { World } from '../createWorld'
import { worldPart } from '../worldPart'
import {
  makeArticles,
  makeBirthdayPosts,
  makeCardPosts,
  makeFreshPosts,
  makeOverseasPosts,
  makePosts,
  makeProfilePosts,
} from './makePosts'
import type { Post } from './Post'

/** In the order of the home feed. */
export const posts = worldPart(({ start }) => makePosts(start))

/** Posts that lists draw with cards of their own. */
export const cardPosts = worldPart(({ start }) => makeCardPosts(start))

/** Posts that only the profile of their author has. */
const profilePosts = worldPart(({ start }) => makeProfilePosts(start))

/** The birthdays of a few people, for their friends. */
export const birthdayPosts = worldPart(({ start }) => makeBirthdayPosts(start))

/** Articles and columns: lists lead to a page of their own. */
export const articlePosts = worldPart(({ start }) => makeArticles(start))

/** By country. */
export const overseasPosts = worldPart(({ start }) => makeOverseasPosts(start))

const lists = (world: World) => [
  posts(world),
  cardPosts(world),
  profilePosts(world),
  birthdayPosts(world),
  articlePosts(world),
  reviewPosts(world),
  ...overseasPosts(world).values(),
]

export const everyPost = (world: World) => lists(world).flat()

export function removePost(world: World, post: Post) {
  for (const list of lists(world)) {
    if (list.includes(post)) list.splice(list.indexOf(post), 1)
  }
  dropReview(world, post)
}

/** What is not posted yet, and how often somebody has looked for it. */
export const news = worldPart(({ start }) => ({ posts: makeFreshPosts(start), refreshes: 0 }))
