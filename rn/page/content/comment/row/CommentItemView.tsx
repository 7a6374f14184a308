import { memo, type ReactNode, useState } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { Answers } from '@/page/content/comment/row/parts/Answers'
import { CommentActions } from '@/page/content/comment/row/parts/CommentActions'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentColumn, CommentRow } from '@/page/content/comment/row/parts/commentRowParts'
import { openCommentAuthor } from '@/page/content/comment/row/parts/openCommentAuthor'
import { Unread } from '@/page/content/comment/row/parts/Unread'
import { answerText } from '@/page/content/comment/text/commentRuns'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** The comment of the row or an answer under it, whether it is an answer, and its place: -1 for the comment. */
export type CommentPress = (comment: CommentRecord, isLv2: boolean, index: number) => void

interface Props {
  data: CommentRecord
  feed: FeedItem
  /** Stands on the page of all comments, or on that of the answers to one. */
  type: 'lv1' | 'lv2'
  canShare?: boolean
  onCommentTextPress: CommentPress
  onLongPress: CommentPress
  /** All answers. Their own page has them as rows. */
  onCommentLv2MorePress?: () => void
  onSharePress: (comment: CommentRecord, options: { from: string }) => void
  onReplyPress: CommentPress
  onLikePress: CommentPress
  /** Somebody has had the time to see what is new. */
  onRead: CommentPress
  /** Dialogs of the row's wrapper. */
  children?: ReactNode
}

const nothing = () => {}

/** A comment on a page of comments. What the reader does to it is its wrapper's. */
export const CommentItemView = memo(function CommentItemView(props: Props) {
  const { data, feed, type, canShare = true, onCommentLv2MorePress = nothing, onSharePress, children } = props
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const medalFrom = type === 'lv2' ? 'second_level_comment' : 'first_level_comment'

  const openAuthor = (comment = data) => openCommentAuthor(comment, { react_id, fid: feed.id })
  const placeOf = (answer: CommentRecord) => data.cmt?.indexOf(answer) ?? -1
  const shareFrom = { from: 'cmt_share_icon' }
  const [answerActions] = useState({
    openContact: useEffectEvent(openAuthor),
    onPress: useEffectEvent((answer: CommentRecord) => props.onCommentTextPress(answer, true, placeOf(answer))),
    onLongPress: useEffectEvent((answer: CommentRecord) => props.onLongPress(answer, true, placeOf(answer))),
    onReply: useEffectEvent((answer: CommentRecord) => props.onReplyPress(answer, true, placeOf(answer))),
    onLike: useEffectEvent((answer: CommentRecord) => props.onLikePress(answer, true, placeOf(answer))),
    onRead: useEffectEvent((answer: CommentRecord) => props.onRead(answer, true, placeOf(answer))),
    onShare: useEffectEvent((answer: CommentRecord) => onSharePress(answer, shareFrom)),
  })
  return (
    <CommentRow>
      <Unread comment={data} onRead={() => props.onRead(data, false, -1)} />
      <PersonAvatar contact={data.u} avatarSize={26} onPress={() => openAuthor()} />
      <CommentColumn>
        <CommentAuthor author={data.u} medalFrom={medalFrom} onPress={() => openAuthor()} />
        <CommentText
          isWhole
          text={answerText(data, tokens)}
          onPress={() => props.onCommentTextPress(data, false, -1)}
          onLongPress={() => props.onLongPress(data, false, -1)}
        />
        <CommentActions
          comment={data}
          onShare={canShare ? () => onSharePress(data, shareFrom) : undefined}
          onReply={() => props.onReplyPress(data, false, -1)}
          onLike={() => props.onLikePress(data, false, -1)}
        />
        {type === 'lv1' ? (
          <Answers
            comment={data}
            medalFrom={medalFrom}
            actions={answerActions}
            canShare={canShare}
            isOnOwnPage
            onMore={onCommentLv2MorePress}
          />
        ) : null}
      </CommentColumn>
      {children}
    </CommentRow>
  )
})
