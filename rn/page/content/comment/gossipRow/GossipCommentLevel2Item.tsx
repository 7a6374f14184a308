/*
 * Draws a single comment for the page of its answers, or for places that show some answers within
 * the row. Its actions hook supplies the handlers, the menu items and the like state, and memo
 * skips a redraw while the props stay identical. Whether answers are drawn inside the row depends
 * on fromPage.
 */
import { memo } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { changeRecord } from '@/core/store/sharedRecord'
import { AnswerLines } from '@/page/content/comment/gossipRow/AnswerLines'
import type { GossipCommentLevel2ItemProps } from '@/page/content/comment/gossipRow/GossipCommentLevel2ItemProps'
import { gossipRepliesLook } from '@/page/content/comment/gossipRow/gossipLooks'
import { useGossipReplyActions } from '@/page/content/comment/gossipRow/useGossipReplyActions'
import { CommentBody } from '@/page/content/comment/row/parts/CommentBody'
import { reducerTextColor } from '@/page/content/comment/row/parts/commentRowParts'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'

/** A comment on an anonymous post, or an answer to it, on the page of its answers. */
export const GossipCommentLevel2Item = memo(function GossipCommentLevel2Item(props: GossipCommentLevel2ItemProps) {
  const { data, fromPage, numberOfLines, type } = props
  const theme = useTheme()
  const actions = useGossipReplyActions(props)
  const { openMenu, menu } = useCommentMenu({
    itemsFor: actions.itemsFor,
    choose: actions._pressCmtCallback,
  })
  // The menu is opened for the row's own comment, even when the long press falls on an answer
  // drawn below it.
  const longPress = () => openMenu(data)
  // Elsewhere the answers stand in the row; this page has them as rows of their own.
  const below =
    fromPage === 'commentLv2' ? undefined : (
      <AnswerLines
        comment={data}
        onPress={actions.onClickCommentLv2}
        onLongPress={longPress}
        onMore={actions.onClickCommentLv2More}
      />
    )
  // The like comes from the actions rather than from data, so a tap can show at once and be undone
  // if the request is refused. A comment with 3 likes shows 4 in the meantime.
  return (
    <CommentBody
      comment={data}
      like={{ mylike: actions.like.liked ? 1 : 0, likes: actions.like.like_cnt }}
      look={gossipRepliesLook}
      medalFrom={type === 'reply' ? 'second_level_comment' : 'first_level_comment'}
      textColor={reducerTextColor(theme)}
      numberOfLines={numberOfLines}
      canShare={actions.canShare}
      onOpenWhole={() => actions.openGossipcommentlv2()}
      below={below}
      taps={{
        openContact: actions.openContact,
        // area 2 marks a tap on the text.
        onPress: () => actions.onClickComment({ area: 2 }),
        onLongPress: longPress,
        onReply: actions.onClickCommentReply,
        onLike: actions.onLikeComment,
        onShare: actions.onShare,
        // The record is changed in place, within changeRecord, instead of being replaced by a
        // copy.
        onRead: () => changeRecord(data, () => (data.unread_sign = 0)),
      }}
    >
      {menu}
    </CommentBody>
  )
})
