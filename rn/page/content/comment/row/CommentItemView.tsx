import { memo, type ReactNode } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { CommentBody } from '@/page/content/comment/row/parts/CommentBody'
import { feedPageLook, plainPageLook } from '@/page/content/comment/row/parts/CommentLook'
import { openCommentAuthor } from '@/page/content/comment/row/parts/openCommentAuthor'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The comment of the row or an answer under it, whether it is an answer, and its place: -1 for the comment. */
export type CommentPress = (comment: CommentRecord, isLv2: boolean, index: number) => void

interface Props {
  data: CommentRecord
  feed: FeedItem
  /** Stands on the page of all comments, or on that of the answers to one. */
  type: 'lv1' | 'lv2'
  canShare?: boolean
  /** Without them a word leads to an answer: for callers who offer no more. */
  hasIcons?: boolean
  onCommentTextPress: CommentPress
  onLongPress: CommentPress
  /** All answers. Their own page has them as rows. */
  onCommentLv2MorePress?: () => void
  onSharePress: (comment: CommentRecord, options: { from: string }) => void
  onReplyPress: CommentPress
  onLikePress: CommentPress
  /** Somebody has had the time to see what is new. */
  onReadFinish: CommentPress
  /** Dialogs of the row's wrapper. */
  children?: ReactNode
}

/** A comment on a page of comments. What the reader does to it is its wrapper's. */
export const CommentItemView = memo(function CommentItemView(props: Props) {
  const { data, feed, type, canShare = true, hasIcons = true, onCommentLv2MorePress, onSharePress, children } = props
  const { react_id } = usePageContext()
  const withPlace = (press: CommentPress) => (comment: CommentRecord) =>
    press(comment, comment !== data, comment === data ? -1 : (data.cmt?.indexOf(comment) ?? -1))
  return (
    <CommentBody
      isOnOwnPage
      comment={data}
      look={hasIcons ? feedPageLook : plainPageLook}
      medalFrom={type === 'lv2' ? 'second_level_comment' : 'first_level_comment'}
      canShare={canShare}
      onMore={type === 'lv1' ? onCommentLv2MorePress : undefined}
      taps={{
        openContact: comment => openCommentAuthor(comment, { react_id, fid: feed.id }),
        onPress: withPlace(props.onCommentTextPress),
        onLongPress: withPlace(props.onLongPress),
        onReply: withPlace(props.onReplyPress),
        onLike: withPlace(props.onLikePress),
        onShare: comment => onSharePress(comment, { from: 'cmt_share_icon' }),
        onRead: withPlace(props.onReadFinish),
      }}
    >
      {children}
    </CommentBody>
  )
})
