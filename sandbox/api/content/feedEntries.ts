/*
 * Turns feed entries, which hold little more than a number, into the items the app draws. feedPage
 * cuts one page out of the entries and hands it to feedEntries, which resolves each entry by its
 * kind: a card, a gossip or a post. Gossips go through gossipItem, posts through listItem.
 */
import type { Context } from 'hono'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { World } from '../../world/createWorld'
import { gossips } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { Person } from '../../world/people'
import type { FeedEntry, GossipForm } from '../../world/posts/homePages'
import { hiddenAuthorsOf, unwantedOf } from '../../world/posts/ownLists'
import { everyPost } from '../../world/posts/posts'
import { markedCard } from '../../world/posts/questionMarks'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { listItem } from './feedItem'
import { gossipFeedItem, gossipRecord } from './gossipRecord'

/** One page of a feed, as its lists get it. */
export function feedPage(c: Context<ApiEnv>, entries: FeedEntry[]) {
  // Paging comes before the filtering in feedEntries, so a page can hold fewer feeds than entries,
  // and the paging fields in rest tell of entries, not of feeds.
  const { items, ...rest } = pageOf(c, entries)
  const feeds = feedEntries(items, c.var.world, c.var.member)
  return { feeds, before_id: feeds.at(-1)?.id ?? 0, request_id: crypto.randomUUID(), ...rest }
}

/** The items of a feed's entries. What is deleted by now, or not wanted, is left out. */
export function feedEntries(entries: FeedEntry[], world: World, member: Person): FeedItem[] {
  // Built once per call, so that each post entry costs one lookup instead of a search.
  const known = new Map(everyPost(world).map(post => [post.id, post]))
  const unwanted = unwantedOf(world, member.id)
  const hidden = hiddenAuthorsOf(world, member.id)
  // An empty array drops an entry without leaving a gap, and the order of the rest stays.
  return entries.flatMap(entry => {
    if ('card' in entry) return [markedCard(world, entry.card, member.id)]
    if ('gossip' in entry) return gossipItem(entry.gossip, entry.as, world, member)
    const post = known.get(entry.post)
    return post && !unwanted.has(post.id) && !hidden.has(post.author) ? [listItem(post, world, member)] : []
  })
}

function gossipItem(id: number, form: GossipForm, world: World, member: Person): FeedItem[] {
  const post = gossips(world).find(known => known.id === id)
  if (!post || memberGossip(world, member.id).unwanted.has(id)) return []
  if (form === 'gossip') return [gossipRecord(post, world, member) as FeedItem]
  // The block is built as style44 and sent under the key that the entry's form names.
  const { style44, ...item } = gossipFeedItem(post, world, member)
  return [{ ...item, [form]: style44 }]
}
