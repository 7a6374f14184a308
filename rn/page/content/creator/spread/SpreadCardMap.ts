import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of posts to which traffic packs are given. */
export const SpreadCardMap: FeedCardMap = { style1: FeedPostCard, style44: GossipFeedCard }
