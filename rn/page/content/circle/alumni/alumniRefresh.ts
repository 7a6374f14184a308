import { createContext, use, useEffect, useRef } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

type Refresh = () => unknown

/** Whatever on the page is loaded anew when it is pulled. */
export const AlumniRefreshContext = createContext<Set<Refresh> | undefined>(undefined)

export function useObserverRefresh(refresh: Refresh) {
  const listeners = use(AlumniRefreshContext)
  const latest = useEffectEvent(refresh)
  useEffect(() => {
    listeners?.add(latest)
    return () => void listeners?.delete(latest)
  }, [listeners])
}

/** The same for a tab: out of sight it waits until it is shown. */
export function useTabRefresh(refresh: Refresh) {
  const { isHidden } = use(PageStateContext)
  const isMissed = useRef(false)
  const latest = useEffectEvent(refresh)
  useObserverRefresh(() => {
    isMissed.current = Boolean(isHidden)
    return isHidden ? undefined : refresh()
  })
  useEffect(() => {
    if (isHidden || !isMissed.current) return
    isMissed.current = false
    latest()
  }, [isHidden])
}
