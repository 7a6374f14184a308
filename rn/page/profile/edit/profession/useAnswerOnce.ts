import { useEffect, useRef } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Says whether an answer is the page's first: taps in haste bring more. A page that goes without one tells so. */
export function useAnswerOnce(onLeave: () => void) {
  const isAnswered = useRef(false)
  const leave = useEffectEvent(onLeave)
  useEffect(
    () => () => {
      if (!isAnswered.current) leave()
    },
    [],
  )
  return () => {
    const isFirst = !isAnswered.current
    isAnswered.current = true
    return isFirst
  }
}
