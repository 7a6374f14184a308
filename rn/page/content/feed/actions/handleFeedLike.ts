import { toast_error_handler } from '@/core/message/toast_error_handler'
import { FeedActions } from '@/page/content/feed/actions/FeedActions'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const running = new Set<FeedItem['id']>()

/**
 * Likes the item, or takes the like back; a second tap meanwhile does nothing. The item itself is not touched: every
 * page, this one too, changes its copy when the broadcast arrives. Answers whether the member likes it now, or nothing
 * when it stayed as it was.
 */
export async function handleFeedLike(feed: FeedItem) {
  const { id } = feed
  if (id === undefined || running.has(id)) return
  running.add(id)

  const liked = feed.common?.action_bar?.liked ? 0 : 1
  try {
    await FeedActions.fetchLike({ fid: id, liked })
    const { like_cnt = 0, share_cnt, comment_cnt, ...now } = feed.common?.action_bar ?? {}
    // A newer reply may have brought the like already.
    const newCount = now.liked === liked ? like_cnt : Math.max(0, like_cnt + (liked ? 1 : -1))
    FeedActions.broadcastFeedActionChanged({ fid: id, liked, like_cnt: newCount, share_cnt, comment_cnt })
    return liked === 1
  } catch (error) {
    toast_error_handler(error)
  } finally {
    running.delete(id)
  }
}
