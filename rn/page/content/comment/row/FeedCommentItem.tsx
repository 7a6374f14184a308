import { memo, useState } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { useTheme } from '@/components/theme/useTheme'
import { toast } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CommentEggEffectHost } from '@/page/content/comment/egg/CommentEggEffectHost'
import { CommentEggMarker } from '@/page/content/comment/egg/CommentEggMarker'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import { requestCommentEggLikePlay } from '@/page/content/comment/egg/requestCommentEggLikePlay'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CmtInteractiveDialog } from '@/page/content/comment/row/CmtInteractiveDialog'
import { Answers } from '@/page/content/comment/row/parts/Answers'
import { CommentActions } from '@/page/content/comment/row/parts/CommentActions'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { menuFor } from '@/page/content/comment/row/parts/commentMenu'
import { CommentColumn, CommentRow, VoteNote } from '@/page/content/comment/row/parts/commentRowParts'
import { Unread } from '@/page/content/comment/row/parts/Unread'
import { type FeedCommentItemProps, useFeedCommentActions } from '@/page/content/comment/row/useFeedCommentActions'
import { commentText } from '@/page/content/comment/text/commentRuns'
import { CommentClickArea } from '@/page/content/feed/model/feedEvents'

const medalFrom = 'detail_comment'

/** A comment under a post, on the post's own page. */
export const FeedCommentItem = memo(function FeedCommentItem(props: FeedCommentItemProps) {
  const { data, isFoldedComment, detailStore, commentStore } = props
  const { eggPlayback } = commentStore
  const { tokens } = useTheme()
  const actions = useFeedCommentActions({
    ...props,
    onLiked: (wasLiked, isAnswer) => requestCommentEggLikePlay(eggPlayback, data, wasLiked, isAnswer),
    onDeleted: () => toast('删除成功'),
  })
  // The comment, or the answer, that was pressed long.
  const [pressed, press] = useState<CommentRecord>()
  const [isMenuOpen, openMenu] = useState(false)
  const canShare = detailStore.canShareImg

  const onLongPress = (comment: CommentRecord) => {
    press(comment)
    openMenu(true)
  }
  const answerActions = {
    openContact: useEffectEvent(actions.openContact),
    onPress: useEffectEvent((answer: CommentRecord) => actions.reply(CommentClickArea.comment_lv2, answer)),
    onReply: useEffectEvent((answer: CommentRecord) => actions.reply(CommentClickArea.comment_reply, answer)),
    onLike: useEffectEvent((answer: CommentRecord) => void actions.like(answer)),
    onShare: useEffectEvent((answer: CommentRecord) => actions.share('cmt_share_icon', answer)),
    onLongPress: useEffectEvent(onLongPress),
    onRead: useEffectEvent((answer: CommentRecord) =>
      commentStore.setCommentUnreadSignById(data.id, data.cmt?.indexOf(answer), isFoldedComment),
    ),
  }
  const [stableActions] = useState(answerActions)

  return (
    <CommentRow>
      <Unread comment={data} onRead={() => commentStore.setCommentUnreadSignById(data.id, -1, isFoldedComment)} />
      <PersonAvatar contact={data.u} avatarSize={26} onPress={() => actions.openContact()} />
      <CommentColumn>
        <CommentAuthor author={data.u} medalFrom={medalFrom} onPress={() => actions.openContact()}>
          <CommentEggMarker playbackStore={eggPlayback} commentId={data.id} config={getCommentEggConfig(data)} />
        </CommentAuthor>
        {data.vote_text ? <VoteNote numberOfLines={1}>{data.vote_text}</VoteNote> : null}
        <CommentText
          text={commentText(data, tokens)}
          onPress={() => actions.reply(CommentClickArea.comment_text)}
          onLongPress={() => onLongPress(data)}
        />
        <CommentActions
          comment={data}
          onShare={canShare ? () => actions.share('cmt_share_icon') : undefined}
          onReply={() => actions.reply(CommentClickArea.comment_reply)}
          onLike={() => void actions.like()}
        />
        <Answers
          comment={data}
          medalFrom={medalFrom}
          actions={stableActions}
          canShare={canShare}
          onMore={() => actions.openLv2CommentPage()}
        />
      </CommentColumn>
      <CommentEggEffectHost
        playbackStore={eggPlayback}
        commentId={data.id}
        contentId={detailStore.feed.id}
        contentType="feed"
      />
      {pressed ? (
        <CmtInteractiveDialog
          visible={isMenuOpen}
          onClose={() => openMenu(false)}
          oModalData={menuFor(pressed, canShare)}
          onDismissCallback={item => item && actions.choose(item, pressed === data ? undefined : pressed)}
        />
      ) : null}
    </CommentRow>
  )
})
