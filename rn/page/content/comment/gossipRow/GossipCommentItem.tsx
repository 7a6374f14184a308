/*
 * Connects a comment row to the stores and actions of the post's page. The body reports taps with
 * the comment that was touched, which may be the row's own or one of its answers, and the handlers
 * here send the two to different actions. Menu choices take the same path once the menu has been
 * opened by a long press.
 */
import { observer } from 'mobx-react-lite'
import { gossipLook } from '@/page/content/comment/gossipRow/gossipLooks'
import {
  type GossipCommentItemProps,
  useGossipCommentActions,
} from '@/page/content/comment/gossipRow/useGossipCommentActions'
import { DetailCommentBody } from '@/page/content/comment/row/parts/DetailCommentBody'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** A comment on an anonymous post, on the post's own page. */
export const GossipCommentItem = observer(function GossipCommentItem(props: GossipCommentItemProps) {
  const { data, isFoldedComment, detailStore, commentStore } = props
  const actions = useGossipCommentActions(props)
  // The actions take undefined to mean the row's own comment. The test is by identity, so a copy
  // of data would pass for an answer.
  const answerOf = (comment: CommentRecord) => (comment === data ? undefined : comment)
  const { openMenu, menu } = useCommentMenu({
    itemsFor: actions.itemsFor,
    choose: (item, comment) => actions._pressCmtCallback(item, answerOf(comment)),
  })
  return (
    <DetailCommentBody
      comment={data}
      look={gossipLook}
      canShare={actions.canShare}
      eggPlayback={commentStore.eggPlayback}
      contentId={detailStore.headerData.gossip?.id}
      contentType="gossip"
      onMore={actions._onCommentLv2MorePress}
      taps={{
        openContact: actions._onUserInfoPress,
        onPress(comment, open) {
          // area tells where the tap fell: 2 for the text, 1 for the reply button.
          if (comment === data) actions._onCommentTextPress(open)
          else actions._onCommentLv2Press({ area: 2 }, comment, false, open)
        },
        onLongPress: openMenu,
        onReply(comment) {
          if (comment === data) actions._onCommentReplyPress({ area: 1 })
          else actions._onCommentLv2Press({ area: 1 }, comment)
        },
        onLike: comment => void actions._onLikePress(answerOf(comment)),
        onShare: comment => actions._onSharePress('cmt_share_icon', answerOf(comment)),
        // The answer is named by its place in data.cmt; -1, for the row's own comment or a missing
        // list, means the comment itself.
        onRead: comment =>
          commentStore.setCommentUnreadSignById(data.id, data.cmt?.indexOf(comment) ?? -1, isFoldedComment),
      }}
    >
      {menu}
    </DetailCommentBody>
  )
})
