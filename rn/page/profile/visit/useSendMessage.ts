/*
 * Records a tap on the message button, marks the visitor as written to in the list, and hands the
 * chat to the native host.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { useButtonPing, useFriendCardPing } from '@/page/profile/visit/useFriendCardPing'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'

/** Opens the chat with the visitor. */
export function useSendMessage() {
  const { card } = useVisitorContext()
  const { updateCardState } = useVisitorListContext()
  const trackCard = useFriendCardPing()
  const trackButton = useButtonPing()

  const handleSendMessage = () => {
    trackCard(6)
    updateCardState(card.id, 'is_chat_before', 1)
    // The ktid goes first and the card's id stands in for it. Without either no chat opens.
    const who = card.card.ktid || card.card.id
    if (who) KeltoNative.chat?.(null, String(who), false, null, false)
    trackButton('message')
  }
  return { handleSendMessage }
}
