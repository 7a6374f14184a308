import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { type CommentMenuItem, kindOfItem } from '@/page/content/comment/row/parts/commentMenu'
import { unwillComment } from '@/page/content/comment/row/parts/unwillComment'
import { openAnonymousChat } from '@/page/content/gossip/open/openAnonymousChat'

/** What differs from page to page. */
interface OwnActions {
  reply: () => void
  share: () => void
  delete: () => void
}

/** Does what was chosen after a long press on a comment under a post. */
export function chooseFromMenu(
  context: PageContextValue,
  item: CommentMenuItem,
  comment: CommentRecord,
  own: OwnActions,
) {
  const actions: Record<string, () => void> = {
    copy: () => KeltoNative.copy_text?.(comment.t ?? ''),
    delete: own.delete,
    complain: () => openSchema(context, item.target),
    // The keyboard would close with the menu.
    reply: () => void setTimeout(own.reply),
    share: own.share,
    inimical: () => void unwillComment(comment),
    nickname_chat() {
      trackEvent('comment_press_xiaozhitiao_click', { type: 'content' })
      openAnonymousChat({ context, mpid: comment.id, empid: comment.u?.empid, fr: 'little_message_v2_pre_press' })
    },
  }
  const kind = kindOfItem(item) ?? ''
  if (Object.hasOwn(actions, kind)) actions[kind]?.()
}
