import { directChatSent } from '@/core/events/directChatSent'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { visitEquityBought } from '@/core/events/visitEquityBought'
import { isSameId } from '@/core/util/isSameId'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { hearDeeds, newsOf } from '@/page/network/relations'
import type { VisitRecord } from '@/page/profile/visit/VisitRecord'
import { visitorAccepted } from '@/page/profile/visit/visitBroadcasts'
import { isPerson } from '@/page/record/person/ContactCardData'

const deeds = { hear: hearDeeds }

interface List {
  docs: readonly VisitRecord[]
  refresh: () => unknown
  refreshDashboard?: () => unknown
  updateDoc: (id: VisitRecord['id'], patch: Partial<VisitRecord>) => void
}

/** Keeps a list of visitors in step with what is bought, accepted and written elsewhere. */
export function useVisitHistoryBroadcast({ docs, refresh, refreshDashboard, updateDoc }: List) {
  const ask = () => {
    refresh()
    refreshDashboard?.()
  }
  // The server needs a moment to know of a purchase. One in the phone's shop is told twice, and asks once.
  const askForMember = useDebounceFn(ask, { wait: 1000 })
  const askForUnlocks = useDebounceFn(ask, { wait: 350 })
  useBroadcast(membershipBought, () => askForMember.run())
  useBroadcast(visitEquityBought, () => askForUnlocks.run())
  // Pay sheets sell the same packs among others.
  useBroadcast(equityBought, ({ equity_type }) => equity_type === 'search_unlock' && askForUnlocks.run())

  useBroadcast(visitorAccepted, ktid => {
    const doc = docs.find(({ card }) => isSameId(card.ktid, ktid))
    if (doc) updateDoc(doc.id, { card: { ...doc.card, dist: 1 } })
  })
  // The profile of a visitor has the same buttons.
  useBroadcast(deeds, ({ id, ktid }) => {
    const doc = docs.find(({ card }) => isPerson(card, id) || isPerson(card, ktid))
    const dist = doc && newsOf(doc.card)?.dist
    if (dist) updateDoc(doc.id, { card: { ...doc.card, dist }, frHeWantMe: false, frMeWantHe: false })
  })
  useBroadcast(requestAnswered, ({ u2 }) => {
    const doc = docs.find(({ card }) => isSameId(card.id, u2))
    if (doc) updateDoc(doc.id, { frHeWantMe: false })
  })
  useBroadcast(directChatSent, ({ uid }) => {
    const doc = docs.find(({ card }) => isSameId(card.id, uid))
    if (doc) updateDoc(doc.id, { is_chat_before: 1 })
  })
}
