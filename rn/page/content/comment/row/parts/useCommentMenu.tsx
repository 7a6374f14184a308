import { useState } from 'react'
import { CmtInteractiveDialog } from '@/page/content/comment/row/CmtInteractiveDialog'
import type { CommentMenuItem } from '@/page/content/comment/row/parts/commentMenu'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Menu {
  /** The post that the comments are on, unless it is an anonymous one. */
  feed?: FeedItem
  /** What there is to choose for a comment, or for an answer under it. */
  itemsFor: (comment: CommentRecord) => unknown
  choose: (item: CommentMenuItem, comment: CommentRecord) => void
  /** The page may be gone before the menu is. */
  choosesAtOnce?: boolean
}

/** The kind of content. */
const post = 1

/** The menu of a row's comment and of the answers under it, for the one that is pressed long. */
export function useCommentMenu({ feed, itemsFor, choose, choosesAtOnce = false }: Menu) {
  const [pressed, press] = useState<CommentRecord>()
  const [showCmtInteractiveDialog, showDialog] = useState(false)
  const take = (item?: CommentMenuItem) => item && pressed && choose(item, pressed)
  return {
    openMenu(comment: CommentRecord) {
      press(comment)
      showDialog(true)
    },
    menu: pressed ? (
      <CmtInteractiveDialog
        visible={showCmtInteractiveDialog}
        onClose={() => showDialog(false)}
        oModalData={itemsFor(pressed)}
        oContent={feed}
        contentType={feed && post}
        cmtId={pressed.id}
        commentDebugInfo={pressed.comment_debug_info}
        {...(choosesAtOnce ? { onOptionPressBeforeDismiss: take } : { onDismissCallback: take })}
      />
    ) : null,
  }
}
