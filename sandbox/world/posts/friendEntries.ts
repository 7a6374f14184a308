import type { World } from '../createWorld'
import { friends } from '../friends'
import type { FeedEntry } from './homePages'
import { cardPosts, posts } from './posts'

/** What a member's friends write and do: after each post something new of somebody. */
export function friendEntries(world: World, member: number): FeedEntry[] {
  const known = friends(world).get(member)
  const news = cardPosts(world)
  return posts(world)
    .filter(({ author }) => known?.has(author))
    .flatMap(({ id }, index) => [{ post: id }, ...news.slice(index, index + 1).map(post => ({ post: post.id }))])
}
