/*
 * Holds the active tab of the visit history and a store for either list. Both stores live side by
 * side, so switching tabs keeps what was loaded.
 */
import { useState } from 'react'
import type { MyCard } from '@/core/member/MyCard'
import { useVisitHistory } from '@/page/profile/visit/useVisitHistory'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'

interface VisitTab {
  key: string
  title: string
}

/**
 * The order must match the keys of tab_state_map: index 0 goes with FrVisitHistory 1, index 1 with
 * 2.
 */
const radar_tabs: readonly VisitTab[] = [
  { key: 'who_visit_me', title: '谁看过我' },
  { key: 'who_i_viewed', title: '我看过谁' },
]

/** The two lists of the visit history, each with what it has loaded. */
export function useVisitTabs(from: string, mycard?: Partial<MyCard>) {
  const [active_index, setActiveIndex] = useState(0)
  const tab_state_map: Record<number, VisitHistoryStore> = {
    0: useVisitHistory({ FrVisitHistory: 1, from }, mycard),
    1: useVisitHistory({ FrVisitHistory: 2, from }, mycard),
  }
  const onChange = (_tab: VisitTab, index: number) => setActiveIndex(index)
  // An index without a store loads nothing.
  const loadData = (_tab: VisitTab, index: number) => tab_state_map[index]?.pages.load()
  return { radar_tabs, active_index, tab_state_map, onChange, loadData }
}
