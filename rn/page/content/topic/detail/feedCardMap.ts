import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { FeedCardMap } from '@/page/post/FeedCard'

/** The cards of a topic's posts. */
export const feedCardMap: FeedCardMap = { style1: FeedPostCard, gossip: GossipListCard, style34: Style34Card }
