import { toFeedChange } from '@/page/post/actions/feedNews'
import { applyFeedChange } from '@/page/record/feed/FeedChange'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'
import { nextLike } from '@/page/record/feed/nextLike'

interface LikeTap {
  feed: FeedItem
  like_type?: number
  /** The state before the tap, of a bar that counts by itself. */
  bar?: ActionBarData
}

/** Puts a tap into the item: what is told of the post next, such as a share, is read from there. */
export function syncLikeFeed({ feed, like_type, bar = feed.common?.action_bar ?? {} }: LikeTap) {
  const { id } = feed
  if (id !== undefined) applyFeedChange(feed, toFeedChange({ ...bar, fid: id, ...nextLike(bar, like_type) }))
}
