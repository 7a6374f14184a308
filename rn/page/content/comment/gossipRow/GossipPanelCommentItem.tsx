/*
 * Connects a comment row to the store of the page that lists all comments on a post. Taps, likes
 * and shares arrive with the touched comment, be it the row's own or an answer, and go to the
 * panel actions unchanged, without sorting the two apart here.
 */
import { observer } from 'mobx-react-lite'
import { gossipPanelLook } from '@/page/content/comment/gossipRow/gossipLooks'
import { useGossipPanelActions } from '@/page/content/comment/gossipRow/useGossipPanelActions'
import { CommentBody } from '@/page/content/comment/row/parts/CommentBody'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import type { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  data: CommentRecord
  lv1Store: GossipCommentLv1Store
}

/** A comment on the page of all comments on an anonymous post. */
export const GossipPanelCommentItem = observer(function GossipPanelCommentItem({ data, lv1Store }: Props) {
  const actions = useGossipPanelActions(data, lv1Store)
  const { openMenu, menu } = useCommentMenu({
    itemsFor: actions.itemsFor,
    choose: actions._longPressCallback,
  })
  return (
    <CommentBody
      comment={data}
      look={gossipPanelLook}
      medalFrom="first_level_comment"
      answerMedalFrom="second_level_comment"
      canShare={actions.canShare}
      onMore={actions.onCommentLv2MorePress}
      taps={{
        openContact: actions.openContact,
        // The number is the place of the tap: 2 for the text, 1 for the reply button below.
        onPress: (comment, open) => actions.answer(2, comment, open),
        onLongPress: openMenu,
        onReply: comment => actions.answer(1, comment),
        onLike: comment => void actions._onPressLike(comment),
        onShare: comment => actions._onSharePress(comment, { from: 'cmt_share_icon' }),
        // The store wants two positions, the row's in commentList and the answer's in data.cmt.
        // The second is -1 when the row's own comment was read. Both are looked up by identity, so
        // data must be the store's own object.
        onRead: comment =>
          lv1Store.setCommentUnreadSign(lv1Store.commentList.indexOf(data), data.cmt?.indexOf(comment) ?? -1),
      }}
    >
      {menu}
    </CommentBody>
  )
})
