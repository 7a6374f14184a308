import { useEffect, useRef } from 'react'
import { directChatSent } from '@/core/events/directChatSent'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { isSameId } from '@/core/util/isSameId'
import type { VisitRecord } from '@/page/profile/visit/VisitRecord'
import { iapComplete, visitEquityBought, visitorAccepted } from '@/page/profile/visit/visitBroadcasts'

interface List {
  docs: readonly VisitRecord[]
  refresh: () => unknown
  refreshDashboard?: () => unknown
  updateDoc: (id: VisitRecord['id'], patch: Partial<VisitRecord>) => void
}

/** Keeps a list of visitors in step with what is bought, accepted and written elsewhere. */
export function useVisitHistoryBroadcast({ docs, refresh, refreshDashboard, updateDoc }: List) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  // A purchase is told in two ways, and asks once. The server needs a moment to know of it.
  const refreshIn = (delay: number) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      refresh()
      refreshDashboard?.()
    }, delay)
  }
  useBroadcast(membershipBought, () => refreshIn(1000))
  useBroadcast(iapComplete, () => refreshIn(1000))
  useBroadcast(visitEquityBought, () => refreshIn(350))

  useBroadcast(visitorAccepted, ktid => {
    const doc = docs.find(({ card }) => isSameId(card.ktid, ktid))
    if (doc) updateDoc(doc.id, { card: { ...doc.card, dist: 1 } })
  })
  useBroadcast(directChatSent, ({ uid }) => {
    const doc = docs.find(({ card }) => isSameId(card.id, uid))
    if (doc) updateDoc(doc.id, { is_chat_before: 1 })
  })
}
