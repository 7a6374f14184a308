import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number } from '@/core/record/values'
import { likeResult } from '@/page/content/feed/model/FeedItem'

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
