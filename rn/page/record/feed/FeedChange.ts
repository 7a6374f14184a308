import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { type ActionBarData, type FeedItem, likeResult } from '@/page/record/feed/FeedItem'

/** New counts and like state of an item, as they travel between pages. */
export const feedChange = record(
  {
    fid: id,
    praise_count: number,
    spread_count: number,
    comment_count: number,
    is_praised: number,
    selected_like_type: number,
    like_results: listOf(likeResult),
    /** By the sender's clock. Web pages leave it out. */
    sent_at: number,
  },
  'fid',
)

export interface FeedChange extends Shaped<typeof feedChange> {}

/** An action bar after a change; what the change does not name stays. */
export function barAfter(bar: ActionBarData, change: Partial<FeedChange>): ActionBarData {
  const { praise_count, spread_count, comment_count, is_praised: liked = bar.liked } = change
  return {
    ...bar,
    liked,
    like_cnt: praise_count ?? bar.like_cnt,
    share_cnt: spread_count ?? bar.share_cnt,
    comment_cnt: comment_count ?? bar.comment_cnt,
    selected_like_type: change.selected_like_type ?? (liked ? bar.selected_like_type : 0),
    like_results: change.like_results ?? bar.like_results,
  }
}

/** Puts a change into an item, with the counts by kind for its attitude. Whoever watches the item is drawn again. */
export function applyFeedChange(item: FeedItem, change: FeedChange, like_results = change.like_results) {
  const { common } = item
  if (!common) return

  const { action_bar, attitude } = common
  const { selected_like_type } = change
  changeRecord(item, () => {
    item.common = {
      ...common,
      action_bar: action_bar && barAfter(action_bar, change),
      attitude: attitude && { ...attitude, selected_like_type, like_results },
    }
  })
}
