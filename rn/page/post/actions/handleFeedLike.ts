import { broadcastFeedActionChanged, toFeedChange } from '@/page/post/actions/feedNews'
import { fetchLike } from '@/page/post/actions/feedRequests'
import { askInTurn, isLikeOnItsWay } from '@/page/post/actions/likeSync'
import { actionBarOf, dropLike, showLike, showUntilHeard } from '@/page/post/actions/shownLike'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { nextLike } from '@/page/record/feed/nextLike'

/**
 * Likes the item, or takes the like back; a second tap meanwhile does nothing. Bars that read `watchActionBar` show it at
 * once. The item itself is not touched: every page, this one too, changes its copy when the broadcast arrives. Answers
 * whether the member likes it now, or nothing when it stayed as it was.
 */
export async function handleFeedLike(feed: FeedItem) {
  const { id } = feed
  if (id === undefined || isLikeOnItsWay(id)) return

  const shown = actionBarOf(feed)
  const next = nextLike(shown)
  const { liked, like_cnt } = next
  showLike(id, { liked, like_cnt })
  const { isRefused, isLast } = await askInTurn({
    before: toFeedChange({ ...shown, fid: id }),
    now: toFeedChange({ ...next, fid: id }),
    request: () => fetchLike({ fid: id, liked, like_type: null, feed }),
  })
  if (isRefused || !isLast) dropLike(id)
  else {
    const { share_cnt = 0, comment_cnt = 0, ...now } = feed.common?.action_bar ?? {}
    // A newer reply may have brought the like already.
    const isKnown = Boolean(now.liked) === Boolean(liked)
    const state = { liked, like_cnt: isKnown ? now.like_cnt : nextLike({ ...now, liked: liked ? 0 : 1 }).like_cnt }
    showUntilHeard(id, state)
    broadcastFeedActionChanged({ ...state, fid: id, share_cnt, comment_cnt })
  }
  return isRefused ? undefined : liked === 1
}
