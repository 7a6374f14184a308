import { useEffect, useRef, useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** In milliseconds, for each percent. */
const step = 20

/** A percentage that counts up on the screen. */
export function useRisingRate() {
  const [completion_rate_dynamic, show] = useState(0)
  /** How long the present way up takes. */
  const [curIncreaseRateGap, setGap] = useState(0)
  const shown = useRef(0)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const change = (rate: number) => {
    shown.current = rate
    show(rate)
  }

  /** Counts from 0, or from what is shown. A profile that was complete from the start does not count. */
  const addRate = useEffectEvent((target: number, restart = true) => {
    if (shown.current === 0 && target === 100) return
    clearInterval(timer.current)
    if (restart || shown.current === 100) change(0)
    const from = shown.current
    const start = Date.now()
    setGap((target - from) * step)
    timer.current = setInterval(() => {
      if (shown.current >= target) return clearInterval(timer.current)
      // A busy phone is late, and the bar beside the number does not wait.
      const due = from + Math.floor((Date.now() - start) / step)
      change(Math.min(target, Math.max(shown.current + 1, due)))
    }, step)
  })
  useEffect(() => () => clearInterval(timer.current), [])
  return { completion_rate_dynamic, curIncreaseRateGap, addRate }
}
