/*
 * Closes a post with its action bar or, without one, with a strip of empty space, so that the card
 * keeps some room at the bottom.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { PostActionBar } from '@/page/post/bar/PostActionBar'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feed: FeedItem
  /**
   * Follows the return type of `itemActions`, so the handlers stay in step.
   */
  actions: ReturnType<typeof itemActions>
}

const { Space } = makeParts(() => ({ Space: view({ height: 12 }) }))

/** The actions under a post, where the server wants them there. */
export const PostEnd = ({ feed, actions }: Props) =>
  feed.config?.show_action_bar ? (
    <PostActionBar
      feed={feed}
      onLike={actions.onClickLike}
      onComment={actions.onClickComment}
      onShare={actions.onClickShare}
    />
  ) : (
    <Space />
  )
