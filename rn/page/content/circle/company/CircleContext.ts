import { createContext, use } from 'react'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

/** The circle of the page, for the lists of its tabs. */
export const CircleContext = createContext<CompanyCircleRootStore | undefined>(undefined)

export function useCircle() {
  const store = use(CircleContext)
  if (!store) throw new Error('Only the page of a circle has one')
  return store
}
