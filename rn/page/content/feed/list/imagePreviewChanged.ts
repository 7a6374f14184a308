import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number } from '@/core/record/values'
import { type CardListener, followsPosts } from '@/page/content/feed/cards/stores/cardNews'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import { likeResult } from '@/page/record/feed/FeedItem'
import type { GossipChange } from '@/page/record/gossip/GossipChange'

const change = record(
  {
    /** 1 for a post, 2 for an anonymous one. */
    type: asItCame<unknown>(),
    id,
    praise_count: number,
    spread_count: number,
    comment_count: number,
    is_praised: number,
    selected_like_type: number,
    like_results: listOf(likeResult),
  },
  'id',
)

export interface ImagePreviewChange extends Shaped<typeof change> {}

const heard = hostEventOf('img_preview_action_changed', change)

/** The member liked, shared or commented in the host's picture viewer. An older answer or copy does not undo it. */
export const imagePreviewChanged: typeof heard = {
  hear: handler =>
    heard.hear(change => {
      tellPreviewChange(change, { onPost: feedActionChanged.note, onGossip: gossipActionChanged.note })
      handler(change)
    }),
}

interface Listener {
  onPost: (change: FeedChange) => void
  onGossip: (change: GossipChange) => void
}

/** Hands the change on as other pages announce theirs. */
export function tellPreviewChange(change: ImagePreviewChange, { onPost, onGossip }: Listener) {
  const { type, id, praise_count: likes, spread_count: spreads, comment_count: cmts, is_praised: mylike } = change
  if (type === 1) onPost({ ...change, fid: id })
  // Some hosts send this one as a text.
  if (Number(type) === 2) onGossip({ id, likes, spreads, cmts, mylike })
}

/** The same for card stores. */
export function tellCards(cards: readonly CardListener[], change: ImagePreviewChange) {
  for (const card of cards)
    tellPreviewChange(change, {
      onPost: post => followsPosts(card) && card.onFeedActionChanged(post),
      onGossip: post => card.onGossipActionChanged?.(post),
    })
}
