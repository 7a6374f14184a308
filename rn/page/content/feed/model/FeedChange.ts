import type { FeedItem, LikeResult } from '@/page/content/feed/model/FeedItem'

type Id = number | string

/** New counts and like state of an item, as they travel between pages. */
export interface FeedChange {
  fid?: Id
  praise_count?: number
  spread_count?: number
  comment_count?: number
  is_praised?: number
  selected_like_type?: number
  like_results?: LikeResult[]
}

/** Puts a change into an item's own parts. Values are taken as they come, missing ones too. */
export function applyFeedChange({ common }: FeedItem, change: FeedChange) {
  if (common?.action_bar) {
    Object.assign(common.action_bar, {
      like_cnt: change.praise_count,
      share_cnt: change.spread_count,
      comment_cnt: change.comment_count,
      liked: change.is_praised,
    })
  }
  if (common?.attitude) {
    Object.assign(common.attitude, {
      selected_like_type: change.selected_like_type,
      like_results: change.like_results,
    })
  }
}
