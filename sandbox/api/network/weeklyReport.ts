/*
 * Builds the weekly report out of posts by the member's friends, and keeps who subscribes to it.
 * The friends decide both which posts are taken and the numbers beside them. Two fixed dates leave
 * early with replies of their own, before any post is read.
 */
import { Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import type { World } from '../../world/createWorld'
import { friends } from '../../world/friends'
import { cardPosts, posts } from '../../world/posts/posts'
import { weeklySubscribers } from '../../world/weeklySubscribers'
import type { ApiEnv } from '../ApiEnv'
import { feedEntries } from '../content/feedEntries'
import { ok } from '../reply'

export const weeklyReport = new Hono<ApiEnv>().basePath('/open')

/** Weeks whose report is not there any more, or never was. */
const expired = '20240101'
const empty = '20240108'

/** The posts of this week by people whom the member knows. */
export function newsOfWeek(world: World, known: ReadonlySet<number>) {
  const cards = cardPosts(world).filter(({ card }) => card)
  // Posts with a card come first, without the first two of them. The cut to six follows the
  // filter, so strangers' posts take up no places.
  return [...cards.slice(2), ...posts(world)].filter(({ author }) => known.has(author)).slice(0, 6)
}

/**
 * Counts people, not posts: authors 4, 4 and 9 give 2.
 */
export const authorsOf = (news: readonly { author: number }[]) => new Set(news.map(({ author }) => author)).size

weeklyReport.get(serverPaths.weeklyReport, c => {
  const { world, member, params } = c.var
  if (params.date === expired) return c.json({ result: 'error', isvalid: 0 })
  if (params.date === empty) return ok(c, { feeds: [] })
  // Used for the news and for friend_num alike, so change cannot exceed friend_num.
  const known = friends(world).get(member.id) ?? new Set()
  const news = newsOfWeek(world, known)
  const feeds = feedEntries(
    news.map(({ id }) => ({ post: id })),
    world,
    member,
  )
  return ok(c, {
    feeds,
    isvalid: 1,
    header_field: { title: '职场周报', is_subscribed: weeklySubscribers(world).has(member.id) },
    body_field: { change: authorsOf(news), friend_num: known.size },
  })
})

weeklyReport.get(serverPaths.weeklySubscription, c => {
  const { world, member, params } = c.var
  const subscribers = weeklySubscribers(world)
  // Whatever is not '1' ends the subscription, an absent status included.
  if (params.status === '1') subscribers.add(member.id)
  else subscribers.delete(member.id)
  return ok(c)
})
