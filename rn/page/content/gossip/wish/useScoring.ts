import { useCallback, useLayoutEffect, useRef, useState } from 'react'
import { forRun } from '@/core/storage/runMemory'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { calculateCriticalHit } from '@/page/content/gossip/wish/blessingRules'
import { useFirstClick } from '@/page/content/gossip/wish/useFirstClick'

const firstBlessings = forRun(() => ({ given: 0 }))

/** The score of a wish, which rises at each tap. A new one from outside takes its place. */
export function useScoring(initialScore: number, onScoreChange?: (score: number) => void) {
  const { checkFirstClick, markFirstClickUsed } = useFirstClick()
  const [score, show] = useState(initialScore)
  const latest = useRef(initialScore)
  const setScore = useCallback((next: number) => {
    latest.current = next
    show(next)
  }, [])
  useLayoutEffect(() => setScore(initialScore), [initialScore, setScore])

  const handleScore = useEffectEvent(async (comboCount?: number) => {
    const first = firstBlessings()
    const { given } = first
    const mayBeFirst = await checkFirstClick()
    // The host answers several taps at once, and those on other wishes too.
    const result = calculateCriticalHit(mayBeFirst && first.given === given, comboCount)
    if (result.isFirstClick) {
      first.given += 1
      markFirstClickUsed()
    }
    setScore(latest.current + result.increment)
    onScoreChange?.(latest.current)
    return result
  })
  return { score, setScore, handleScore }
}
