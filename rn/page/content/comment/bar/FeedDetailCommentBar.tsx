/*
 * Puts the comment input under a post, with the prompt from useDetailBar before it. That hook
 * turns the two stores into the prompt and the bar's callbacks; FeedCommentBar then sends with
 * detailStore and fid. As an observer, the component renders again when observable fields it has
 * read, such as canShareImg, change.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { trackEvent } from '@/core/tracking/trackEvent'
import { FeedCommentBar } from '@/page/content/comment/bar/FeedCommentBar'
import { useDetailBar } from '@/page/content/comment/bar/useDetailBar'
import type { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import type { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { sendShareFeedImgEmitter } from '@/page/post/actions/scriptEvents'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  detailStore: DetailCommentingStore & { feed: FeedItem }
  commentStore: FeedDetailCommentStore
  fid: string
  /** The comment was sent and stands first in the list. */
  onCommentAdded?: () => void
  onAnswerAdded?: (cid: CommentRecord['id']) => void
  /** Beside the input. */
  children?: ReactNode
}

/** The input at the foot of a post's page. */
export const FeedDetailCommentBar = observer(function FeedDetailCommentBar({ fid, children, ...page }: Props) {
  // It stays in page as well, so both stores and both callbacks go on to useDetailBar with the
  // spread.
  const { detailStore } = page
  const { prompt, bar } = useDetailBar({
    ...page,
    contentId: detailStore.feed.id,
    contentType: 'feed',
    canShare: detailStore.canShareImg,
    share: sendShareFeedImgEmitter,
  })
  // The bar from useDetailBar brings no onInputPress, so this replaces nothing. useCommentBar
  // calls it before it resets the draft and opens the board.
  const trackPress = () =>
    trackEvent('feed_detail.comment_reply.enterspace.click', { content_id: fid, content_type: 'feed' })
  return (
    <>
      {prompt}
      <FeedCommentBar {...bar} store={detailStore} fid={fid} onInputPress={trackPress}>
        {children}
      </FeedCommentBar>
    </>
  )
})
