/*
 * Picks out of the world's shared lists what one member wrote, with the posts and anonymous posts
 * ordered by falling `at` and the job questions left in list order.
 */
import type { World } from '../../world/createWorld'
import { gossips } from '../../world/gossip/gossips'
import type { Person } from '../../world/people'
import { postExtras } from '../../world/posts/postExtras'
import { articlePosts, everyPost } from '../../world/posts/posts'

/**
 * Sorts in place, so pass it a fresh array, as filter returns, and not a list the world keeps.
 */
const newestFirst = <Written extends { at: number }>(list: Written[]) => list.sort((one, other) => other.at - one.at)

/** What a member has posted, save articles and what only friends are shown. */
export function ownPosts(world: World, member: Person) {
  // The set compares objects, not ids, so articles drop out only while both lists hand out the
  // same post objects.
  const articles = new Set(articlePosts(world))
  return newestFirst(everyPost(world).filter(post => post.author === member.id && !post.card && !articles.has(post)))
}

export const ownGossips = (world: World, member: Person) =>
  newestFirst(gossips(world).filter(({ author }) => author === member.id))

export const jobQuestions = (world: World, member: Person) =>
  everyPost(world).filter(({ id, author }) => author === member.id && postExtras[id]?.post?.is_job_qa)
