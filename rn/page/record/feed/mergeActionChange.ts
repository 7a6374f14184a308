import { barAfter, type FeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { countsOfGossip, type GossipChange } from '@/page/record/gossip/GossipChange'

/** A broadcast as it came: `feed_action_changed` of a post, or `gossip_action_changed` of an anonymous one. */
interface Told extends Partial<FeedChange>, Partial<GossipChange> {
  tag?: string
}

const countsIn = ({ tag, likes, spreads, cmts, mylike, ...change }: Told): Partial<FeedChange> =>
  tag === 'feed_action_changed'
    ? change
    : { ...change, praise_count: likes, spread_count: spreads, comment_count: cmts, is_praised: mylike }

/** A copy of a post with its new counts, for whoever holds posts that nothing watches. */
export function mergeActionChange<Item extends FeedItem | Gossip>(item: Item, given?: Told | null): Item {
  const told = given ?? {}
  const { common } = item as FeedItem
  if (!common) {
    const { attitude_text, vote, delete_gossip_vote_status } = told
    return { ...item, ...countsOfGossip(told), attitude_text, vote, delete_gossip_vote_status }
  }
  const { action_bar, attitude } = common
  const { selected_like_type, like_results } = told
  return {
    ...item,
    common: {
      ...common,
      ...(action_bar && { action_bar: barAfter(action_bar, countsIn(told)) }),
      ...(attitude && { attitude: { ...attitude, selected_like_type, like_results } }),
    },
  }
}
