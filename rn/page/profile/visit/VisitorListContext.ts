import { createContext, use } from 'react'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'

export const VisitorListContext = createContext<VisitHistoryStore | undefined>(undefined)

/** The list that a visitor's card stands in. */
export function useVisitorListContext() {
  const list = use(VisitorListContext)
  if (!list) throw new Error('A visitor card needs its list')
  return list
}
