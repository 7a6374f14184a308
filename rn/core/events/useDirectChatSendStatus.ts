import { useState } from 'react'
import { useBroadcastAction } from '@/core/events/useBroadcastAction'
import { isSameId } from '@/core/util/isSameId'

interface Contact {
  u2?: number | string
  is_send_direct_chat?: number | string
}

/** Whether the member has written to this person, before or just now. */
export function useDirectChatSendStatus({ u2 = 0, is_send_direct_chat = 0 }: Contact) {
  const [dc_send_status, setStatus] = useState(Boolean(Number(is_send_direct_chat)))
  useBroadcastAction<{ uid?: unknown }>('new_direct_chat_send_success', ({ data }) => {
    if (isSameId(data?.uid, u2)) setStatus(true)
  })
  return { dc_send_status }
}
