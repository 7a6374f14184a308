/*
 * Decides what a tap on a visitor's card does: unlock the visitor, lead to the membership offer,
 * or open the profile. The rules hook supplies the conditions, the card and list contexts the
 * data. The branches are tested in that order and each sends its pings before it acts.
 */
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useFriendCardPing } from '@/page/profile/visit/useFriendCardPing'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { useUnlockVisitor } from '@/page/profile/visit/useUnlockVisitor'
import { useVisitorRules } from '@/page/profile/visit/useVisitorBlurState'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'

/** A tap on the card: a hidden visitor costs something, any other one's profile opens. For an observer. */
export function useHandleCardPress() {
  const page = usePageContext()
  const { card, index, position } = useVisitorContext()
  const { unlocks } = useVisitorListContext()
  const { isVisitorUnlockExperiment, isVisitorUnlockLocked, isBlurred, display } = useVisitorRules()
  const openNode = useOpenNode()
  const trackCard = useFriendCardPing()
  const handleUnlockVisitor = useUnlockVisitor()

  const trackClick = () =>
    ping('profile_visit_history.visitor_flow.card.click', {
      u2: card.card.id,
      position: index,
      is_lock: card.lock,
      unlock_equity_left: unlocks.visitorUnlockInfo?.equity_left,
    })

  const handleCardPress = () => {
    // The click is recorded before the unlock starts, so the ping carries the number of unlocks
    // left at the time of the tap.
    if (isVisitorUnlockLocked) {
      trackClick()
      handleUnlockVisitor()
      return
    }
    // This branch is for blurred cards outside the unlock experiment; inside it, a card that is
    // not locked goes on to the profile. The passed is_lock of 1 replaces the 0 that the card ping
    // sends by default.
    if (isBlurred && !isVisitorUnlockExperiment) {
      trackCard(3, { is_lock: 1 })
      ping('profile_visit_history.not_member_invisible.mosaic_user_card.click', { fr: 'visit_history_2' })
      // The server's own target for hidden cards goes first; an empty or absent one leads to the
      // membership node.
      if (display?.click_target_card) openSchema(page, display.click_target_card)
      else openNode('uh_memlist', { tpl: 'show', fr: 'visit_history_2', pay_version: 2 })
      return
    }
    trackCard(1)
    trackClick()
    const { id: uid, trackable_token } = card.card
    open_contact_detail({ uid, trackable_token, query: { from: 'visit_history', position } })
  }
  return { handleCardPress }
}
