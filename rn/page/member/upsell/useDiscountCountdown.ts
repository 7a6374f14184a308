import { use, useEffect, useRef, useState } from 'react'
import { useInterval } from '@/components/hook/useInterval'
import { PageStateContext } from '@/core/page/PageStateContext'
import { getDiscountCountdown } from '@/page/member/pay/model/countdown'

/** The last digit shows tenths of a second. */
const step = 100

/**
 * What is left of a discount, drawn anew for each digit while its page is in front. `onEnd` runs once, when it ends
 * before the member's eyes or has ended before.
 */
export function useDiscountCountdown(end: number | undefined, onEnd: () => void) {
  const [left, setLeft] = useState(() => getDiscountCountdown(end ?? 0))
  const isInFront = use(PageStateContext).appState === 'running'
  const ended = useRef<number>(undefined)
  const isRunning = end !== undefined && isInFront && ended.current !== end

  const tick = () => {
    const next = getDiscountCountdown(end ?? 0)
    setLeft(next)
    if (!next.is_expired || ended.current === end) return
    ended.current = end
    onEnd()
  }
  useInterval(tick, isRunning ? step : 0)
  useEffect(() => setLeft(getDiscountCountdown(end ?? 0)), [end])
  return left
}
