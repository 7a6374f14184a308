/*
 * Draws the bar of a post from watched data and hands its taps to the caller. The wrapped like
 * handler serves both the core and the picker of kinds, so a like takes the same path from either.
 */
import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { watchActionBar } from '@/page/post/actions/shownLike'
import { ActionBarCore } from '@/page/post/bar/ActionBarCore'
import { PostLike } from '@/page/post/bar/like/PostLike'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { postsIn } from '@/page/record/feed/postsIn'

interface Props {
  feed: FeedItem
  onLike: () => void
  onComment?: () => void
  onShare?: () => void
  style?: StyleProp<ViewStyle>
}

/** The bar of a post. At a tap it alone is drawn again. */
export const PostActionBar = observer(function PostActionBar({ feed, onLike, onComment, onShare, style }: Props) {
  const data = watchActionBar(feed)
  const like = useDeliberateTap(Boolean(data.liked), onLike)
  // Both must hold: with the flag at 1 but like_results empty or absent, the core gets no like
  // element and only onLikePress.
  const hasKinds = data.enable_multi_like === 1 && Boolean(data.like_results?.length)
  return (
    <ActionBarCore
      data={data}
      post={postsIn(feed)[0]?.post}
      onLikePress={like}
      like={hasKinds ? <PostLike feed={feed} data={data} onLike={like} /> : undefined}
      onCommentPress={onComment}
      onSharePress={onShare}
      style={style}
    />
  )
})
