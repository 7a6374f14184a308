/*
 * Says which component draws which block of an item in lists of posts; the extended map copies the
 * first, so a change there reaches both.
 */
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

export const PostFeedCardMap: FeedCardMap = {
  style1: FeedPostCard,
  style34: Style34Card,
  style44: GossipFeedCard,
}

/** With the two newer designs of a post. */
export const ExtendedPostFeedCardMap: FeedCardMap = {
  ...PostFeedCardMap,
  style70: FeedPostCard,
  style71: FeedPostCard,
}
