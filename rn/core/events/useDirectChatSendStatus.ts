import { useState } from 'react'
import { directChatSent } from '@/core/events/directChatSent'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'

interface Contact {
  u2?: number | string
  is_send_direct_chat?: number | string
}

/** Whether the member has written to this person, before or just now. */
export function useDirectChatSendStatus({ u2 = 0, is_send_direct_chat = 0 }: Contact) {
  const [dc_send_status, setStatus] = useState(Boolean(Number(is_send_direct_chat)))
  useBroadcast(directChatSent, ({ uid }) => {
    if (isSameId(uid, u2)) setStatus(true)
  })
  return { dc_send_status }
}
