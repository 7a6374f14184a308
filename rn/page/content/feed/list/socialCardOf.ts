import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FriendFeedCardStore } from '@/page/content/feed/cards/stores/FriendFeedCardStore'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The card store of somebody's day, for lists that hold nothing else. */
export function socialCardOf(feed: FeedItem): FeedCardStore {
  const { style56, style63 } = feed
  if (style56) return new PlainSocialCardStore({ ...feed, styleData: style56 })
  if (!style63) return new FriendFeedCardStore(feed)
  const { avatar_field = {} } = style63
  // Some lists read whom it tells of, cards the whole block.
  return new FriendFeedCardStore({ ...feed, styleData: { ...avatar_field, ...style63, avatar_field } })
}
