import { toFeedChange } from '@/page/content/feed/actions/feedNews'
import { applyFeedChange } from '@/page/content/feed/model/FeedChange'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { nextLike } from '@/page/content/feed/model/nextLike'

/** Puts a tap into the item of a bar that counts by itself: what is told of the post next is read from there. */
export function syncLikeFeed({ feed, like_type }: { feed: FeedItem; like_type?: number }) {
  const { id, common } = feed
  if (id !== undefined)
    applyFeedChange(feed, toFeedChange({ fid: id, ...nextLike(common?.action_bar ?? {}, like_type) }))
}
