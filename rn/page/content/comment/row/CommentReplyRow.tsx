/*
 * Shows the comment or one of its answers on the page of answers, taking the post from the store
 * and the actions from a hook bound to this row's data. The long-press menu is made here and drawn
 * as the view's child.
 */
import { memo } from 'react'
import { CommentItemView } from '@/page/content/comment/row/CommentItemView'
import { menuFor } from '@/page/content/comment/row/parts/commentMenu'
import { useCommentMenu } from '@/page/content/comment/row/parts/useCommentMenu'
import { useReplyActions } from '@/page/content/comment/row/useReplyActions'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  data: CommentRecord
  lv2Store: CommentLv2Store
}

/** A comment, or an answer to it, on the page of all answers. */
export const CommentReplyRow = memo(function CommentReplyRow({ data, lv2Store }: Props) {
  const { canShareImg, headerData, query } = lv2Store
  // The id of the query stands in until headerData brings a feed. The spread comes second, so a
  // feed with its own id wins, and an undefined one adds nothing.
  const feed = { id: query.fid, ...headerData.feed }
  const { onReplyPress, onLikePress, onSharePress, onReadFinish, choose } = useReplyActions(data, lv2Store)
  const { openMenu, menu } = useCommentMenu({ feed, itemsFor: comment => menuFor(comment, canShareImg), choose })
  return (
    <CommentItemView
      type="lv2"
      data={data}
      feed={feed}
      canShare={canShareImg}
      onCommentTextPress={onReplyPress}
      onLongPress={openMenu}
      onSharePress={(_, from) => onSharePress(from)}
      onReplyPress={onReplyPress}
      onLikePress={onLikePress}
      onReadFinish={onReadFinish}
    >
      {menu}
    </CommentItemView>
  )
})
