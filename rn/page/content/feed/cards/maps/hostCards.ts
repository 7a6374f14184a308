import { FeedPostCard } from '@/page/content/feed/cards/FeedPostCard'
import type { StoreCard } from '@/page/content/feed/cards/frame/FeedCard'
import { withFeedItem } from '@/page/content/feed/cards/frame/withFeedItem'
import { GossipHostCard } from '@/page/content/feed/cards/gossip/GossipHostCard'
import { type BlockKey, cardBlocks } from '@/page/content/feed/model/cardBlocks'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** The cards of lists that hold card stores. */
const hostCards: Partial<Record<BlockKey, StoreCard>> = {
  style1: withFeedItem(FeedPostCard),
  style35: GossipHostCard,
  style44: GossipHostCard,
}

const keys = (Object.keys(cardBlocks) as BlockKey[]).filter(key => hostCards[key])

/** The key of the block that is drawn: of several that have a card, the first one that counts. */
export const getHostKey = (item?: FeedItem) => item && keys.find(key => item[key])

export function getHostCard(item?: FeedItem) {
  const key = getHostKey(item)
  return key && hostCards[key]
}
