import { toast_error_handler } from '@/core/message/toast_error_handler'
import { broadcastFeedActionChanged } from '@/page/content/feed/actions/feedBroadcasts'
import { fetchLike } from '@/page/content/feed/actions/feedRequests'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/**
 * Likes the item, or takes the like back. The item itself is not touched: every page, this one too, changes its copy when
 * the broadcast arrives.
 */
export async function handleFeedLike({ id, common }: FeedItem) {
  const { liked, like_cnt = 0, share_cnt, comment_cnt } = common?.action_bar ?? {}
  const like = liked ? 0 : 1
  try {
    await fetchLike(id, like)
  } catch (error) {
    toast_error_handler(error)
    return
  }
  broadcastFeedActionChanged({
    id,
    liked: like,
    like_cnt: Math.max(0, like_cnt + (like ? 1 : -1)),
    share_cnt,
    comment_cnt,
  })
}
