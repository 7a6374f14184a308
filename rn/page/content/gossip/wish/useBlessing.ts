import { sample, sumBy } from 'es-toolkit'
import { useEffect, useRef } from 'react'
import { toast } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CONSTANTS, CRITICAL_TOAST_TEXT, type ScoreResult } from '@/page/content/gossip/wish/blessingRules'
import { reportWishScoreService } from '@/page/content/gossip/wish/blessingServices'
import { useScoring } from '@/page/content/gossip/wish/useScoring'

export interface BlessingOptions {
  /** The post that holds the wish. */
  gid: string
  initialScore: number
  /** The wish stands in the circle of the interns. */
  isComboCircle?: boolean
  /** Asked before a tap counts. It tells the member by itself why one does not. */
  validator?: () => boolean
  /** Comes once the server has answered, with the score as it is now; without one when that has failed. */
  onComboEnd?: (score?: number) => void
}

interface Combo {
  taps: Promise<ScoreResult>[]
  end?: ReturnType<typeof setTimeout>
}

/** Taps that follow each other quickly are one combo, and the server hears of it once. */
export function useBlessing(options: BlessingOptions, onBlessed: (result: ScoreResult) => void) {
  const { gid, initialScore, isComboCircle, validator, onComboEnd } = options
  const { score, setScore, handleScore } = useScoring(initialScore)
  const combo = useRef<Combo>(undefined)
  /** What the server has not answered yet. */
  const pending = useRef(0)
  /** What all have given, as far as the server has told: it only grows, but its answers may overtake each other. */
  const known = useRef(0)

  const endCombo = useEffectEvent(async () => {
    const { taps = [], end } = combo.current ?? {}
    combo.current = undefined
    clearTimeout(end)
    const results = await Promise.all(taps)
    const sum = sumBy(results, ({ increment }) => increment)

    const { success, limitReached, message, injected_value } = await reportWishScoreService(gid, sum, isComboCircle)
    pending.current -= sum
    if (limitReached) toast(message)
    else if (success && results.some(({ isCritical }) => isCritical)) toast(sample(CRITICAL_TOAST_TEXT))
    known.current = Math.max(known.current, injected_value ?? 0)
    const now = injected_value === undefined ? undefined : known.current + pending.current
    if (now !== undefined) setScore(now)
    onComboEnd?.(now)
  })

  const bless = useEffectEvent(() => {
    if (validator && !validator()) return
    combo.current ??= { taps: [] }
    const { taps, end } = combo.current
    clearTimeout(end)
    combo.current.end = setTimeout(endCombo, CONSTANTS.COMBO_WINDOW)
    const tap = handleScore(taps.length + 1)
    taps.push(tap)
    tap.then(result => {
      pending.current += result.increment
      onBlessed(result)
    })
  })

  // A row that is scrolled away, or a page that closes, must not lose what was given.
  useEffect(
    () => () => {
      if (combo.current) endCombo()
    },
    [],
  )
  return { score, bless }
}
