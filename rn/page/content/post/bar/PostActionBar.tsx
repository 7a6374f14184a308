/*
 * Joins the like state of a post to the bar that draws it. `watchActionBar` has to be called
 * inside the observer: read in a parent, the same state would redraw that parent instead.
 */
import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { watchActionBar } from '@/page/content/post/actions/shownLike'
import { ActionBarCore } from '@/page/content/post/bar/ActionBarCore'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { postsIn } from '@/page/content/record/feed/postsIn'

interface Props {
  /**
   * Where `postsIn` finds no post in it, the bar gets undefined as `post`.
   */
  feed: FeedItem
  onLike: () => void
  onComment?: () => void
  onShare?: () => void
  style?: StyleProp<ViewStyle>
}

/** The bar of a post. At a tap it alone is drawn again. */
export const PostActionBar = observer(function PostActionBar({ feed, onLike, onComment, onShare, style }: Props) {
  return (
    <ActionBarCore
      data={watchActionBar(feed)}
      post={postsIn(feed)[0]?.post}
      onLikePress={onLike}
      onCommentPress={onComment}
      onSharePress={onShare}
      style={style}
    />
  )
})
