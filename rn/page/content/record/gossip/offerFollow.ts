/*
 * Turns the follow entry of a post's menu into its opposite, among the items and their sub-items
 * alike, and writes the new list back inside `changeRecord`.
 */
import { changeRecord } from '@/core/store/sharedRecord'
import type { Gossip, GossipMenuEntry } from '@/page/content/record/gossip/Gossip'

const follow = { type: 109, text: '关注该内容' }
const unfollow = { type: 110, text: '取消关注该内容' }

/** The menu of a post that the member follows offers the opposite. */
export function offerFollow(gossip: Gossip, isFollowed: boolean) {
  // For a post now followed, an entry of type 109 becomes 110.
  const [outdated, offered] = isFollowed ? [follow, unfollow] : [unfollow, follow]
  const swapped = <Entry extends GossipMenuEntry>(entry: Entry): Entry =>
    entry.type === outdated.type ? { ...entry, ...offered } : entry
  const items = gossip.unwill_v2?.items?.map(item => ({ ...swapped(item), sub_items: item.sub_items?.map(swapped) }))
  // A post without menu items stays untouched.
  if (items) changeRecord(gossip, () => (gossip.unwill_v2 = { ...gossip.unwill_v2, items }))
}
