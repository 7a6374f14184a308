/*
 * Returns the handler that accepts a visitor's friend request, between a ping for the card and one
 * for the button.
 */
import { acceptFriend } from '@/page/profile/relation/acceptFriend'
import { useButtonPing, useFriendCardPing } from '@/page/profile/visit/useFriendCardPing'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'

/** Accepts the visitor's friend request. */
export function useAcceptClick() {
  const { card, auth_info, onAcceptFriend } = useVisitorContext()
  const trackCard = useFriendCardPing()
  const trackButton = useButtonPing()

  const handleAccept = async () => {
    trackCard(-1)
    const { ktid } = card.card
    // Accepting needs a ktid. A handler from the context replaces the request and is not awaited;
    // otherwise the button's ping waits for the request.
    if (ktid && onAcceptFriend) onAcceptFriend(ktid)
    else if (ktid) await acceptFriend(ktid, 1, auth_info, 'visit_history')
    trackButton('accept')
  }
  return { handleAccept }
}
