import type { World } from '../createWorld'
import { friends } from '../friends'
import type { FeedEntry } from './homePages'
import { cardPosts, posts } from './posts'

/** What a member and his friends write and do: after each post something new of somebody. */
export function friendEntries(world: World, member: number): FeedEntry[] {
  const known = friends(world).get(member)
  const news = cardPosts(world).filter(({ author }) => known?.has(author))
  return posts(world)
    .filter(({ author }) => author === member || known?.has(author))
    .flatMap(({ id }, index) => [{ post: id }, ...news.slice(index, index + 1).map(post => ({ post: post.id }))])
}

/** What friends of friends write, whom the member does not know yet. */
export function discoverEntries(world: World, member: number): FeedEntry[] {
  const all = friends(world)
  const known = new Set([member, ...(all.get(member) ?? [])])
  const near = new Set([...known].flatMap(friend => [...(all.get(friend) ?? [])]))
  return posts(world)
    .filter(({ author }) => near.has(author) && !known.has(author))
    .map(({ id }) => ({ post: id }))
}
