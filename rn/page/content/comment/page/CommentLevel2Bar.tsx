/*
 * Supplies the shared comment bar with everything particular to answers: whom they go to, what is
 * sent and what follows. The store's replyData holds the answer being replied to, and null stands
 * for the comment at the top. Opening the input from here clears it, sending reads it, and after
 * success it goes into tracking and the broadcast before the new answer joins the list.
 */
import { observer } from 'mobx-react-lite'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import type { PanelStatus } from '@/page/content/comment/input/BoardProps'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import { feedReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import { findSent, offerNickname, showLocalPicture, showNewNickname } from '@/page/content/comment/store/commentSent'
import { addCmtApi, type SentComment } from '@/page/post/actions/commentApi'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  lv2Store: CommentLv2Store
  /** The answer was sent and stands first in the list. */
  onAnswerAdded: () => void
}

/** The input at the foot of the page of all answers, and the board that it opens. */
export const CommentLevel2Bar = observer(function CommentLevel2Bar({ lv2Store, onAnswerAdded }: Props) {
  const { react_id } = usePageContext()
  const { query, srcComment, replyData } = lv2Store
  const { fid = '', cid } = query

  const open = (kind: PanelStatus) => {
    // Tapping a reply button may have left a target behind. Without clearing it, a text begun from
    // the bar would go to that earlier person.
    lv2Store.setReplyData(null)
    lv2Store.changeKeyboardPanelVisible(kind)
  }
  const handleInputPress = () => {
    trackEvent('comment_level2.comment_reply.enterspace.click', {
      content_id: fid,
      comment_id: cid,
      content_type: 'feed',
    })
    open('text')
  }

  // With cid 100 and a chosen answer 102, reply_to is 102 and lv1_cid stays 100. Without a chosen
  // answer both are 100.
  const handleSendComment = (input: CommentSendInput, name?: CommentUserName) =>
    addCmtApi({
      ...input,
      rn: 1,
      fid,
      reply_to: replyData?.id ?? cid,
      lv1_cid: cid,
      username_type: name?.username_type,
    })

  const handleSendSuccess = (reply: SentComment, input: CommentSendInput, name?: CommentUserName) => {
    // Tracked in either case, whether or not the server sends the comment back. When replyData is
    // null the last spread adds nothing, so lv2_cid is missing instead of empty.
    trackEvent('feed_comment_success', {
      fid,
      fr: query.fr || query.from,
      lv1_cid: cid,
      identity: name?.username_type,
      picture: input.pic_ids ? 1 : 0,
      forword: input.auto_spread,
      ...lv2Store.srcPingArgs,
      ...(replyData && { lv2_cid: replyData.id }),
    })
    const { comment } = reply
    // The server may accept an answer without returning it. There is then nothing to broadcast or
    // insert, and the list is refreshed to find it.
    if (comment) {
      // Comes before the broadcast and the insertion, so that both work with the comment after
      // this step.
      showLocalPicture(comment, input)
      feedReplyChanged.send({
        fid,
        type: 1,
        cid_lv1: srcComment?.id,
        cid_lv2: replyData?.id ?? cid,
        comment: toJson(comment),
      })
      lv2Store.addMyComment(comment)
      onAnswerAdded()
    } else findSent(lv2Store.refresh)
    // At most one of the two appears: the notice of a new nickname is left to the case in which
    // nothing was offered.
    if (!offerNickname(react_id, reply)) showNewNickname(react_id, reply)
  }

  return (
    <CommentBar
      store={lv2Store}
      fid={fid}
      cid={cid}
      beforeInputPress={lv2Store.checkNumber}
      onInputPress={handleInputPress}
      onEmojiPress={() => open('emoji')}
      sendComment={handleSendComment}
      onSendSuccess={handleSendSuccess}
    />
  )
})
