import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { fastContactSent } from '@/page/network/friendBroadcasts'
import { type ContactCardData, isPerson } from '@/page/record/person/ContactCardData'

/** 0 while the member can still make a first contact with this person; 1 once it was made, on whatever page. */
export function useFastContact(contact: ContactCardData) {
  const [isSent, setSent] = useState(false)
  useBroadcast(fastContactSent, ({ u2 }) => {
    if (isPerson(contact, u2)) setSent(true)
  })
  return isSent ? 1 : contact.is_fc
}
