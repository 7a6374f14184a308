/*
 * Decides from the sent status of one contact whether a press opens the existing chat through the
 * host or starts a first greeting through handleDirectChat. The label follows the same status, so
 * words and action change together.
 */
import { useDirectChatSendStatus } from '@/core/events/useDirectChatSendStatus'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { ContactImageButton } from '@/page/network/chat/ContactImageButton'
import { handleDirectChat } from '@/page/network/chat/handleDirectChat'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import picture from '@/resource/network/card/directChat.png'

interface Props {
  contact: ContactCardData
  from?: string
}

/** Greets somebody; after that it opens the chat. */
export function DirectChatButton({ contact: { id, is_send_direct_chat }, from }: Props) {
  const { auth_info, react_id } = usePageContext()
  // The flag on the card may be missing or a boolean: Number turns true into 1, and false as well
  // as a missing flag into 0.
  const { dc_send_status: isSent } = useDirectChatSendStatus({
    u2: id,
    is_send_direct_chat: Number(is_send_direct_chat ?? 0),
  })
  const write = () => {
    if (isSent) KeltoNative.chat?.(null, String(id), false, null, false)
    else handleDirectChat({ u: Number(auth_info.u), u2: id, react_id, from })
  }
  return <ContactImageButton source={picture} label={isSent ? '发消息' : '打招呼'} onPress={write} />
}
