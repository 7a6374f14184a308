import { useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { type ContactCardData, isPerson } from '@/page/network/ContactCardData'
import { fastContactSent } from '@/page/network/friendBroadcasts'

/** 0 while the member can still make a first contact with this person; 1 once it was made, on whatever page. */
export function useFastContact(contact: ContactCardData) {
  const [is_fc, setState] = useState(contact.is_fc)
  useBroadcast(fastContactSent, ({ u2 }) => {
    if (isPerson(contact, u2)) setState(1)
  })
  return is_fc
}
