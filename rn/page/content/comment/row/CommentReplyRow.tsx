import { memo, useState } from 'react'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CmtInteractiveDialog } from '@/page/content/comment/row/CmtInteractiveDialog'
import { CommentItemView } from '@/page/content/comment/row/CommentItemView'
import { menuFor } from '@/page/content/comment/row/parts/commentMenu'
import { useReplyActions } from '@/page/content/comment/row/useReplyActions'
import type { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'

interface Props {
  data: CommentRecord
  lv2Store: CommentLv2Store
}

const noPost = {}

/** A comment, or an answer to it, on the page of all answers. */
export const CommentReplyRow = memo(function CommentReplyRow({ data, lv2Store }: Props) {
  const { canShareImg, headerData } = lv2Store
  const { onReplyPress, onLikePress, onSharePress, onReadFinish, choose } = useReplyActions(data, lv2Store)
  const [showCmtInteractiveDialog, showDialog] = useState(false)
  return (
    <CommentItemView
      type="lv2"
      data={data}
      feed={headerData.feed ?? noPost}
      canShare={canShareImg}
      onCommentTextPress={onReplyPress}
      onLongPress={() => showDialog(true)}
      onSharePress={(_, from) => onSharePress(from)}
      onReplyPress={onReplyPress}
      onLikePress={onLikePress}
      onRead={onReadFinish}
    >
      <CmtInteractiveDialog
        visible={showCmtInteractiveDialog}
        onClose={() => showDialog(false)}
        oModalData={menuFor(data, canShareImg)}
        onDismissCallback={item => item && choose(item)}
      />
    </CommentItemView>
  )
})
