import type { FeedItem, LikeResult } from '@/page/content/feed/model/FeedItem'

/** New counts and like state of an item, as they travel between pages. */
export interface FeedChange {
  fid?: number | string
  praise_count?: number
  spread_count?: number
  comment_count?: number
  is_praised?: number
  selected_like_type?: number
  like_results?: LikeResult[]
}

/** Puts a change into an item's own parts. Values are taken as they come, missing ones too. */
export function applyFeedChange(item: FeedItem, change: FeedChange) {
  const { common } = item
  if (!common) return

  const { selected_like_type, like_results } = change
  item.common = {
    ...common,
    action_bar: common.action_bar && { ...common.action_bar, ...countsOf(change) },
    attitude: common.attitude && { ...common.attitude, selected_like_type, like_results },
  }
}

/** The counts and the like of a change, under the names of the action bar. */
export const countsOf = ({ praise_count, spread_count, comment_count, is_praised }: FeedChange) => ({
  like_cnt: praise_count,
  share_cnt: spread_count,
  comment_cnt: comment_count,
  liked: is_praised,
})
