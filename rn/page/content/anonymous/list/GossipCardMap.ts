import { StyleAdFeedCard } from '@/page/ad/StyleAdFeedCard'
import { AdAmongGossips } from '@/page/content/feed/cards/ad/AdEntryCard'
import { SmallFeedCardMap } from '@/page/content/feed/cards/maps/SmallFeedCardMap'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of lists of anonymous posts. Posts under a real name and ads stand between them. */
export const GossipCardMap: FeedCardMap = {
  ...SmallFeedCardMap,
  newAdStyle: AdAmongGossips,
  style_ad: StyleAdFeedCard,
}
