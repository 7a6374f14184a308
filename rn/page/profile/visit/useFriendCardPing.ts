import { ping } from '@/core/tracking/ping'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'

function frmOf(from?: string, FrVisitHistory?: number) {
  if (from === 'online_visitor') return from
  return FrVisitHistory === 2 ? 'who_i_viewed' : 'visit_me'
}

/** Records what the viewer does with the card, by its number. */
export function useFriendCardPing() {
  const { card, mycard, index, from, FrVisitHistory } = useVisitorContext()
  return (action: number, fields?: object) =>
    ping('network_common_add_friend_card', {
      action,
      is_lock: 0,
      uid2: card.card.id,
      position: index,
      frm: frmOf(from, FrVisitHistory),
      mem_st: mycard?.mem_st,
      mem_id: mycard?.mem_id,
      ...fields,
    })
}

/** Records a tap on the visitor's button, by its name. */
export function useButtonPing() {
  const { card, index } = useVisitorContext()
  return (button: string) =>
    ping(`profile_visit_history.visitor_flow.${button}.click`, { u2: card.card.id, position: index })
}
