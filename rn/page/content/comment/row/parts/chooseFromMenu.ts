import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { type CommentMenuItem, kindOfItem } from '@/page/content/comment/row/parts/commentMenu'
import { unwillComment } from '@/page/content/comment/row/parts/unwillComment'
import { openAnonymousChat } from '@/page/content/gossip/open/openAnonymousChat'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What differs from page to page. */
export interface MenuActions {
  reply: () => void
  share: () => void
  delete: () => void
  /** The words to copy. */
  copied?: string
  unwill?: () => void
  /** The comment stands in a company's circle, whose members meet in rooms of their own. */
  isCompanyCircle?: boolean
  /** Fields of the page for the record of a chat. */
  trackParams?: object
}

/** Does what was chosen after a long press on a comment. */
export function chooseFromMenu(
  context: PageContextValue,
  item: CommentMenuItem,
  comment: CommentRecord,
  own: MenuActions,
) {
  const { copied = comment.t ?? '', unwill = () => void unwillComment(comment), isCompanyCircle, trackParams } = own
  const actions: Record<string, () => void> = {
    copy: () => KeltoNative.copy_text?.(copied),
    delete: own.delete,
    complain: () => openSchema(context, item.target),
    // The keyboard would close with the menu.
    reply: () => void setTimeout(own.reply),
    share: own.share,
    inimical: unwill,
    nickname_chat() {
      trackEvent('comment_press_xiaozhitiao_click', { type: isCompanyCircle ? 'company' : 'content', ...trackParams })
      openAnonymousChat({
        context,
        mpid: comment.id,
        empid: comment.u?.empid,
        fr: 'little_message_v2_pre_press',
        room_origin: isCompanyCircle ? 1 : 0,
      })
    },
  }
  const kind = kindOfItem(item) ?? ''
  if (Object.hasOwn(actions, kind)) actions[kind]?.()
}
