/*
 * Keeps the two states of a card, asked and written to, in step with the rest of the app. The
 * first is read from the person's relation on each render; the second is local state that
 * directChatSent changes. The request broadcast itself only triggers the pings.
 */
import { useRef, useState } from 'react'
import { directChatSent } from '@/core/events/directChatSent'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { addFriendRequestSent } from '@/page/network/friendBroadcasts'
import { useRelation } from '@/page/network/relations'
import { addFriendSuccessCommonPing, type FoundCard } from '@/page/network/track/addFriendPings'
import { isPerson, wasAsked } from '@/page/record/person/ContactCardData'

/** Whether the member has asked or written to the person of a card, before or just now. Records the request. */
export function useAddFriendChatBroadListener(card: FoundCard) {
  const { contact, addFriendSuccessPing } = card
  const { req } = usePageContext()
  const add_friend_applied = wasAsked(useRelation(contact))
  // The contact gives the first value only; later changes come through the broadcast.
  const [is_send_direct_chat, setWritten] = useState(contact.is_send_direct_chat ?? false)
  // A ref, so that noting the record causes no render; it lasts as long as the mounted card.
  const isRecorded = useRef(false)

  useBroadcast(addFriendRequestSent, asked => {
    if (isRecorded.current || !isPerson(contact, asked)) return
    isRecorded.current = true
    addFriendSuccessCommonPing(card, req)
    addFriendSuccessPing?.(card, req)
  })
  // A message without canSendDc counts as written; false takes the mark back.
  useBroadcast(directChatSent, ({ uid, canSendDc = true }) => {
    if (isSameId(uid, contact.id)) setWritten(canSendDc)
  })
  return { is_send_direct_chat, add_friend_applied }
}
