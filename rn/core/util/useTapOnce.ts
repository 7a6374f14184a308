import { useRef, useState } from 'react'
import { doubleTap } from '@/core/util/doubleTap'

/** Of taps that follow each other quickly, the first one counts. The handler that it gives stays the same. */
export function useTapOnce<Args extends unknown[]>(onTap: (...args: Args) => unknown) {
  const latest = useRef(onTap)
  latest.current = onTap
  const [tap] = useState(() => {
    let last = Number.NEGATIVE_INFINITY
    return (...args: Args) => {
      const now = Date.now()
      const isFollowing = Math.abs(now - last) < doubleTap
      last = now
      if (!isFollowing) latest.current(...args)
    }
  })
  return tap
}
