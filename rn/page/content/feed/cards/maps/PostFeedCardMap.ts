import { FeedPostCard } from '@/page/content/feed/cards/FeedPostCard'
import type { FeedCardMap } from '@/page/content/feed/cards/frame/FeedCard'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'

export const PostFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
  style44: GossipFeedCard,
}

/** With the two newer designs of a post. */
export const ExtendedPostFeedCardMap: FeedCardMap = {
  ...PostFeedCardMap,
}
