/*
 * Ties a VisitHistoryStore to a component and tells it of the viewer whenever mycard changes.
 */
import { useEffect, useState } from 'react'
import type { MyCard } from '@/core/member/MyCard'
import { VisitHistoryStore, type VisitList } from '@/page/profile/visit/VisitHistoryStore'
import { useVisitorUnlockInfo } from '@/page/profile/visit/VisitorUnlocks'

/** One list of visitors, for the life of the page. */
export function useVisitHistory(list: VisitList, mycard?: Partial<MyCard>) {
  const unlocks = useVisitorUnlockInfo()
  // The initializer runs once, so a new list object on a later render is ignored.
  const [store] = useState(() => new VisitHistoryStore(list, unlocks))
  useEffect(() => store.setViewer(mycard), [store, mycard])
  return store
}
