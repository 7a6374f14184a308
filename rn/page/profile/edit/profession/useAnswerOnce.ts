import { useEffect, useRef } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/**
 * Says whether an answer is the page's first: taps in haste bring more. A page that goes without one tells so, and what
 * it still had on its way is no answer any more.
 */
export function useAnswerOnce(onLeave: () => void) {
  const isAnswered = useRef(false)
  const leave = useEffectEvent(onLeave)
  useEffect(
    () => () => {
      if (!isAnswered.current) leave()
      isAnswered.current = true
    },
    [],
  )
  return () => {
    const isFirst = !isAnswered.current
    isAnswered.current = true
    return isFirst
  }
}
