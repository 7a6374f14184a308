import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number } from '@/core/record/values'
import type { FeedChange } from '@/page/content/feed/model/FeedChange'
import { likeResult } from '@/page/content/feed/model/FeedItem'
import type { GossipChange } from '@/page/content/gossip/record/GossipChange'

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

/** The member liked, shared or commented in the host's picture viewer. */
export const imagePreviewChanged = hostEventOf('img_preview_action_changed', change)

interface Listener {
  onPost: (change: FeedChange) => void
  onGossip: (change: GossipChange) => void
}

/** Hands the change on as other pages announce theirs. */
export function tellPreviewChange(change: ImagePreviewChange, { onPost, onGossip }: Listener) {
  const { type, id, praise_count: likes, spread_count: spreads, comment_count: cmts, is_praised: mylike } = change
  if (type === 1) onPost({ ...change, fid: id })
  if (type === 2) onGossip({ id, likes, spreads, cmts, mylike })
}
