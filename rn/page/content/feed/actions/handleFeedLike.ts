import { toast_error_handler } from '@/core/message/toast_error_handler'
import { FeedActions } from '@/page/content/feed/actions/FeedActions'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const running = new Set<FeedItem['id']>()

/**
 * Likes the item, or takes the like back; a second tap meanwhile does nothing. The item itself is not touched: every
 * page, this one too, changes its copy when the broadcast arrives. Answers whether the member likes it now, or nothing
 * when it stayed as it was.
 */
export async function handleFeedLike({ id, common }: FeedItem) {
  if (running.has(id)) return
  running.add(id)

  const { liked, like_cnt = 0, share_cnt, comment_cnt } = common?.action_bar ?? {}
  const state = { fid: id, liked: liked ? 0 : 1 }
  try {
    await FeedActions.fetchLike(state)
    const newCount = Math.max(0, like_cnt + (state.liked ? 1 : -1))
    FeedActions.broadcastFeedActionChanged({ ...state, like_cnt: newCount, share_cnt, comment_cnt })
    return state.liked === 1
  } catch (error) {
    toast_error_handler(error)
  } finally {
    running.delete(id)
  }
}
