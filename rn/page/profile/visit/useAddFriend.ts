/*
 * Returns the handler that sends a friend request to the visitor and, once it has succeeded, marks
 * the card in the list's store.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { Status } from '@/page/network/AddFriendOptions'
import { tryAddFriend } from '@/page/network/tryAddFriend'
import { useButtonPing, useFriendCardPing } from '@/page/profile/visit/useFriendCardPing'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'

/** Asks the visitor to become a friend. */
export function useAddFriend() {
  const { card, mycard, auth_info } = useVisitorContext()
  const { updateCardState } = useVisitorListContext()
  const trackCard = useFriendCardPing()
  const trackButton = useButtonPing()

  const handleAddFriend = async () => {
    const { ktid = '', origin_lock } = card.card
    const is_mem_net = origin_lock ? 1 : 0
    trackCard(2, { is_mem_net })
    // The request is started but not yet awaited, so the button's ping goes out without waiting
    // for the answer. A rejection becomes undefined below and ends the handler like any other
    // status but success.
    const asked = tryAddFriend('', auth_info, AppConfig, auth_info.u, ktid, 'visit_history', { mycard })
    trackButton('add_friend')
    // Whoever is refused has been told.
    if ((await asked.catch(() => undefined)) !== Status.success) return
    // This flag turns the card's line into 已申请好友 and takes away the add button.
    updateCardState(card.id, 'frMeWantHe', true)
    trackCard(5, { is_mem_net })
  }
  return { handleAddFriend }
}
