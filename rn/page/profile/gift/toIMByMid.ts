import { openSchema } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'

/** For callers who name it: opens the host's chats at a message. `fr` says where it was opened. */
export function toIMByMid(react_id: string, mid?: string | number, fr?: string) {
  if (mid) openSchema(react_id, appendParams('vornkelto://messagebox', { mid, fr }))
}
