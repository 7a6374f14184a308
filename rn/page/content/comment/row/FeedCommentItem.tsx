/*
 * Turns taps on a comment under a post, or on an answer shown with it, into the shared comment
 * actions. The post and the right to share are read from the detail store during render, so the
 * row follows when the post arrives late. The comment store holds the egg playback and the unread
 * signs.
 */
import { observer } from 'mobx-react-lite'
import { toast } from '@/core/message/toast'
import { requestCommentEggLikePlay } from '@/page/content/comment/egg/requestCommentEggLikePlay'
import { feedLook } from '@/page/content/comment/row/parts/CommentLook'
import { menuFor } from '@/page/content/comment/row/parts/commentMenu'
import { DetailCommentBody } from '@/page/content/comment/row/parts/DetailCommentBody'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import { type FeedCommentItemProps, useFeedCommentActions } from '@/page/content/comment/row/useFeedCommentActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { CommentClickArea } from '@/page/record/feed/feedEvents'

/** A comment under a post, on the post's own page. */
export const FeedCommentItem = observer(function FeedCommentItem(props: FeedCommentItemProps) {
  const { data, isFoldedComment = false, detailStore, commentStore } = props
  const { eggPlayback } = commentStore
  const canShare = detailStore.canShareImg
  // isFoldedComment follows the spread, so a flag left out reaches the actions as false and not as
  // undefined.
  const actions = useFeedCommentActions({
    ...props,
    isFoldedComment,
    // The row's own comment is passed even when an answer was liked; isAnswer tells the two apart.
    onLiked: (wasLiked, isAnswer) => requestCommentEggLikePlay(eggPlayback, data, wasLiked, isAnswer),
    onDeleted: () => toast('删除成功'),
  })
  // For the actions undefined means the row's own comment. A tap on an entry of data.cmt yields
  // that entry.
  const answerOf = (comment: CommentRecord) => (comment === data ? undefined : comment)
  const { openMenu, menu } = useCommentMenu({
    feed: detailStore.feed,
    itemsFor: comment => menuFor(comment, canShare),
    choose: (item, comment) => actions.choose(item, answerOf(comment)),
  })
  return (
    <DetailCommentBody
      comment={data}
      look={feedLook}
      canShare={canShare}
      eggPlayback={eggPlayback}
      contentId={detailStore.feed.id}
      contentType="feed"
      onMore={() => actions.openLv2CommentPage()}
      taps={{
        openContact: actions.openContact,
        // A tap on the text reports a different area for an answer than for the comment, whereas
        // the reply icon below reports the same one for both.
        onPress(comment, open) {
          const answer = answerOf(comment)
          actions.reply(answer ? CommentClickArea.comment_lv2 : CommentClickArea.comment_text, answer, open)
        },
        onLongPress: openMenu,
        onReply: comment => actions.reply(CommentClickArea.comment_reply, answerOf(comment)),
        onLike: comment => void actions.like(answerOf(comment)),
        onShare: comment => actions.share('cmt_share_icon', answerOf(comment)),
        // The row is found by id, the answer by its place in cmt: 0 for the first, -1 for the
        // comment itself or when there are no answers.
        onRead: comment =>
          commentStore.setCommentUnreadSignById(data.id, data.cmt?.indexOf(comment) ?? -1, isFoldedComment),
      }}
    >
      {menu}
    </DetailCommentBody>
  )
})
