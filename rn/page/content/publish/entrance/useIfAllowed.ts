import { useRef } from 'react'
import { useTapOnce } from '@/core/util/useTapOnce'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'

/** For ways to publish: whoever has too little of a profile is led to it instead. Taps in haste ask and open once. */
export function useIfAllowed() {
  const isAsking = useRef(false)
  const ask = useTapOnce(async (open: () => void) => {
    if (isAsking.current) return
    isAsking.current = true
    const isAllowed = await badProfileIntercept()
    isAsking.current = false
    if (isAllowed) open()
  })

  return (open: () => void) => () => ask(open)
}
