import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of lists that show posts of both kinds, such as those of a profession. */
export const SmallFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
  style34: Style34Card,
  style44: GossipFeedCard,
  gossip: GossipListCard,
}
