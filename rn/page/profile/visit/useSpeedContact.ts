import { ping } from '@/core/tracking/ping'
import { useFriendCardPing } from '@/page/profile/visit/useFriendCardPing'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { isMember } from '@/page/profile/visit/visitorRules'

/** By the list: the visitors online, those who came, those whom the viewer looked at. */
const sources = ['online_visitor', 'visit_me', 'who_i_viewed']

/** Writes to a visitor who is no friend yet. */
export function useSpeedContact() {
  const { card, mycard, FrVisitHistory = 0, isRecruitMem } = useVisitorContext()
  const trackCard = useFriendCardPing()
  const openNode = useOpenNode()
  const u2 = card.card.id

  const handleSpeedContact = () => {
    const fr = sources[FrVisitHistory] ?? 'visit_history'
    trackCard(7)
    ping('member_visit_history_to_speed_contact', { fr, target_type: 'click' })
    if (isMember(mycard)) openNode('bizmember/uh_chat', { u2, fr })
    else openNode('uh_memlist', { tpl: 'show', fr: 'fast_contact_item_card' })
  }
  const handleDirectChat = () => openNode('jobs/b/new_direct_chat', { fr: 'fast_contact_from_zp', u2 })

  return { handleSpeedContact, handleDirectChat, showSpeedContact: FrVisitHistory > 0, isRecruitMem }
}
