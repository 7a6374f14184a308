/*
 * Sends what the member writes on the answers page and tells the rest of the app about it. The
 * board's store says which answer is being replied to; the bar calls the send handler first and
 * the success handler with the server's reply. Success is recorded, broadcast, added to the post's
 * count and reported to the page, in this order. A failure is thrown on to the bar, and may also
 * lead the member to choose a nickname.
 */
import { linkFields } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { CommentBar } from '@/page/content/comment/bar/CommentBar'
import { trackGossipComment } from '@/page/content/comment/bar/trackGossipComment'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { AnswerBoard } from '@/page/content/comment/gossipPage/useAnswerBoard'
import type { GossipAnswers } from '@/page/content/comment/gossipPage/useGossipAnswers'
import { gossipReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import { findSent, offerNickname, showNewNickname } from '@/page/content/comment/store/commentSent'
import { CommentUserNameType } from '@/page/content/comment/userNames'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import type { SentComment } from '@/page/post/actions/commentApi'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

interface Props {
  route: AnswersRoute
  answers: GossipAnswers
  board: AnswerBoard
  /** The server has taken an answer: it stands first in the list. */
  onSent: () => void
}

/** Who wrote it would be known from the member's own feed. */
const withoutForward = { forward: false }

/** The input at the foot of the page, and the board that it opens. */
export function GossipAnswerBar({ route, answers, board, onSent }: Props) {
  const { react_id, req } = usePageContext()
  const { gid, cid, gossip_card: post, srcPingArgs } = route
  const { replyData } = board.store
  // With an answer chosen this is its id, such as 513010605; otherwise it is the page's own
  // comment, such as 513010604.
  const answered = replyData?.id ?? cid

  /** The nickname may be why an answer failed. */
  const guideToNickname = async () => {
    // What the board holds may still be on its way, so it is awaited. Nothing opens if there is no
    // result.
    const authority = await board.publishAuthority.current
    if (authority?.community_identity_publish_forbidden)
      openUniqNicknameGuidePage(react_id, { from: 'comment_v2', fr: 2 })
  }

  const handleNewSendComment = async (input: CommentSendInput, writer: CommentUserName = {}) => {
    const { username_type, nickname: name, avatar } = writer
    // Input that carries the id of another page is not sent from here.
    if (input.react_id !== react_id) return false
    try {
      // A field of the route never takes the place of what the member wrote.
      const written = { ...linkFields(req), ...input }
      // Later fields win: what the member wrote goes over the link's fields, and the ids and the
      // writer's name go over both.
      return await answers.sendComment({ ...written, rn: 1, gid, cid: answered, username_type, name, avatar })
    } catch (error) {
      // Not awaited, so the error reaches the bar without waiting for the authority. Who writes
      // under the real name needs no nickname and is not led there.
      if (username_type !== CommentUserNameType.realName) guideToNickname()
      throw error
    }
  }

  const handleSendSuccess = (reply: SentComment, input: CommentSendInput, { username_type }: CommentUserName = {}) => {
    trackGossipComment({ react_id, gid, page_belong: 'comment_leve2', username_type, srcPingArgs }, input)
    const { comment } = reply
    // If the server took the answer but sent no comment back, there is nothing to broadcast or to
    // count here, and `findSent` gets the list's refresh instead.
    if (comment) {
      if (gid) gossipReplyChanged.send({ gid, type: 1, cid_lv1: cid, cid_lv2: answered, comment: toJson(comment) })
      if (post) {
        // The count is raised before the broadcast, so that listeners get the new one: 7 becomes
        // 8, and a missing count becomes 1.
        changeRecord(post, () => (post.cmts = (post.cmts ?? 0) + 1))
        GossipActions.sendGossipFeedActionChangedBroadcast({ data: post })
      }
    } else findSent(answers.refresh)
    onSent()
    // At most one of the two follows an answer: the new nickname is shown only if none was
    // offered.
    if (!offerNickname(react_id, reply)) showNewNickname(react_id, reply)
  }

  return (
    <CommentBar
      store={board.store}
      gid={gid}
      cid={cid}
      beforeInputPress={board.beforeInputPress}
      beforeAvatarPress={board.beforeAvatarPress}
      onInputPress={() => board.setKeyboardPanelVisible('text')}
      onEmojiPress={() => board.setKeyboardPanelVisible('emoji')}
      sendComment={handleNewSendComment}
      onSendSuccess={handleSendSuccess}
      funcConfig={withoutForward}
    />
  )
}
