/*
 * Counts down the whole seconds to a deadline and calls back once when none are left. The outer
 * component decides whether there is anything to count. The inner one holds the number and an
 * interval that reads the clock afresh at each tick, so late ticks do not add up to an error.
 */
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  getLimitedVisibleMonotonicNow,
  getLimitedVisibleRemainingSeconds,
} from '@/page/content/anonymous/detail/limited/limitedVisibleClock'

interface Props {
  /** On the clock of `getLimitedVisibleMonotonicNow`. */
  deadline?: number
  hidden?: boolean
  onFinish: () => void
}

const { Frame, Words, Seconds } = makeParts(tokens => ({
  Frame: view({
    flexDirection: 'row',
    alignSelf: 'flex-start',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  // The words after it stay where they are.
  Seconds: text({
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: tokens['common-primary'],
  }),
}))

const secondsTo = (deadline: number) =>
  Math.max(0, getLimitedVisibleRemainingSeconds(deadline, getLimitedVisibleMonotonicNow()))

/** Says for how long a post may still be read. */
export function LimitedVisibleCountdown({ deadline, hidden, onFinish }: Props) {
  // The key mounts a new countdown for a new deadline, so its first number is not left over from
  // the last one.
  return hidden || deadline === undefined ? null : <Running key={deadline} deadline={deadline} onFinish={onFinish} />
}

function Running({ deadline, onFinish }: { deadline: number; onFinish: () => void }) {
  const [seconds, setSeconds] = useState(() => secondsTo(deadline))
  const finish = useEffectEvent(onFinish)

  useEffect(() => {
    const tick = () => {
      const left = secondsTo(deadline)
      setSeconds(left)
      if (left > 0) return
      // Stops before the callback, so that it runs once even if the countdown stays mounted. A
      // deadline already past shows 0 and ends at the first tick, after a second.
      clearInterval(timer)
      finish()
    }
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [deadline])

  return (
    <Frame>
      <Seconds>{seconds}</Seconds>
      <Words>秒后隐藏</Words>
    </Frame>
  )
}
