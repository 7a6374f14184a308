/*
 * Ties the style keys of home feed items to the components that draw them. The map type is
 * partial, so looking up a key without a card gives undefined, which the caller must handle.
 */
import type { FeedCard } from '@/page/content/feed/cards/FeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/FeedPostCard'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import type { FeedStyleKey } from '@/page/content/feed/model/getCardType'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'

export type FeedCardMap = Partial<Record<FeedStyleKey, FeedCard>>

/** The cards of the home feed. */
export const MainFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
  style44: GossipFeedCard,
  gossip: GossipListCard,
}
