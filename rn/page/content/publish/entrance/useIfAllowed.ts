import { useRef } from 'react'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'

/** For ways to publish: whoever has too little of a profile is led to it instead. Taps in haste ask once. */
export function useIfAllowed() {
  const isAsking = useRef(false)

  return (open: () => void) => async () => {
    if (isAsking.current) return
    isAsking.current = true
    const isAllowed = await badProfileIntercept()
    isAsking.current = false
    if (isAllowed) open()
  }
}
