/*
 * Connects a post's item to the plain bar: it reads the shown counts and turns them into labels,
 * while the tap handlers pass through untouched.
 */
import { observer } from 'mobx-react-lite'
import { watchActionBar } from '@/page/content/feed/actions/shownLike'
import { FeedActionBar } from '@/page/content/feed/bar/FeedActionBar'
import { getCommentLabel, getLikeLabel } from '@/page/content/feed/model/countLabels'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

interface Props {
  feed: FeedItem
  onLike: () => void
  onComment?: () => void
}

/** The bar of a post. At a tap it alone is drawn again. */
export const PostActionBar = observer(function PostActionBar({ feed, onLike, onComment }: Props) {
  // A like that still waits for the server is laid over the item's own values here, so the bar
  // answers a tap before the item changes.
  const { liked, like_cnt, comment_cnt } = watchActionBar(feed)
  return (
    <FeedActionBar
      liked={Boolean(liked)}
      likeLabel={getLikeLabel(like_cnt, feed.style1)}
      commentLabel={getCommentLabel(comment_cnt, feed.style1)}
      onLike={onLike}
      onComment={onComment}
    />
  )
})
