import { useRef } from 'react'
import { useTapOnce } from '@/core/util/useTapOnce'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { sendAuthorityEmitter } from '@/page/content/gossip/actions/authorize'

/**
 * For ways to publish: whoever has too little of a profile is led to it instead, and who may only look at a circle is told
 * so, whatever their profile. Taps in haste ask and open once.
 */
export function useIfAllowed(hasAuthority = true) {
  const isAsking = useRef(false)
  const ask = useTapOnce(async (open: () => void) => {
    if (!hasAuthority) return sendAuthorityEmitter()
    if (isAsking.current) return
    isAsking.current = true
    const isAllowed = await badProfileIntercept()
    isAsking.current = false
    if (isAllowed) open()
  })

  return (open: () => void) => () => ask(open)
}
