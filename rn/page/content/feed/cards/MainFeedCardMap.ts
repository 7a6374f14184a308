import type { FeedCard } from '@/page/content/feed/cards/FeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/FeedPostCard'
import type { FeedStyleKey } from '@/page/content/feed/model/getCardType'

export type FeedCardMap = Partial<Record<FeedStyleKey, FeedCard>>

/** The cards of the home feed. */
export const MainFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
}
