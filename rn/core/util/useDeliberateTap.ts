import { useRef } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Nobody reads and answers faster: the second tap of a double tap comes sooner. */
const timeToRead = 500

/**
 * For a tap that does something else once the state has changed, such as 关注 and 已关注. It counts when the member had
 * time to see what it does now: else the second tap of a double tap would take back what the first one did.
 */
export function useDeliberateTap<Args extends unknown[]>(state: unknown, onTap: (...args: Args) => unknown) {
  const shown = useRef({ state, since: Number.NEGATIVE_INFINITY })
  if (shown.current.state !== state) shown.current = { state, since: Date.now() }

  return useEffectEvent((...args: Args) => {
    // The clock of a phone may be set back.
    if (Math.abs(Date.now() - shown.current.since) >= timeToRead) onTap(...args)
  })
}
