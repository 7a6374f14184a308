import { withCardStore } from '@/page/content/feed/cards/frame/withCardStore'
import { GossipHostCard } from '@/page/content/feed/cards/gossip/GossipHostCard'
import { SmallFeedCardMap } from '@/page/content/feed/cards/maps/SmallFeedCardMap'
import { ProfessionFeedCard } from '@/page/content/feed/cards/post/ProfessionFeedCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of the hot lists: their posts record what members do as hot ones. */
export const hotCardMap: FeedCardMap = {
  ...SmallFeedCardMap,
  style1: ProfessionFeedCard,
  style35: withCardStore(GossipHostCard),
}
