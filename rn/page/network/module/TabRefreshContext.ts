import { createContext, use, useEffect } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** What the blocks of the tab do when it is pulled down. */
export const TabRefreshContext = createContext<Set<() => void> | undefined>(undefined)

/** For a block that keeps its answers itself: those in the page's request cache are asked anew without it. */
export function useTabRefresh(load: () => void) {
  const loads = use(TabRefreshContext)
  const loadLatest = useEffectEvent(load)
  useEffect(() => {
    loads?.add(loadLatest)
    return () => void loads?.delete(loadLatest)
  }, [loads])
}
