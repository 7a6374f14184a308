import type { PageContextValue } from '@/core/page/PageContext'
import { unwillGossipCmtApi } from '@/page/content/comment/api/detailCommentApi'
import { chooseFromMenu, type MenuActions } from '@/page/content/comment/row/parts/chooseFromMenu'
import { type CommentMenuItem, kindOfItem } from '@/page/content/comment/row/parts/commentMenu'
import { unwillComment } from '@/page/content/comment/row/parts/unwillComment'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

interface Own extends Omit<MenuActions, 'copied' | 'unwill'> {
  /** The member may only look at the circle, and is told so. */
  hasLimit: () => boolean
  post?: Gossip
  /** Where the page's store keeps what the member thinks little of. */
  askUnwill?: typeof unwillGossipCmtApi
}

/** Does what was chosen after a long press on a comment on an anonymous post. Who may only look may still delete. */
export function chooseFromGossipMenu(
  context: PageContextValue,
  item: CommentMenuItem,
  comment: CommentRecord,
  { hasLimit, post, askUnwill = unwillGossipCmtApi, ...own }: Own,
) {
  const kind = kindOfItem(item)
  // The server may offer it all the same.
  if (kind === 'share' && isBurnAfterReadGossip(post)) return
  if (kind !== 'delete' && hasLimit()) return
  chooseFromMenu(context, item, comment, {
    ...own,
    copied: comment.copy_text ?? '',
    unwill: () => void unwillComment(comment, { ask: askUnwill }),
  })
}
