import { forRun } from '@/core/storage/runMemory'

const clock = forRun(() => ({ now: 0, wall: Date.now(), steady: performance.now() }))

/**
 * Milliseconds on a clock that never goes back. The phone's own may be set back, and the steady one stands still while
 * the phone sleeps: the one that has gone further counts.
 */
export function getLimitedVisibleMonotonicNow() {
  const last = clock()
  const wall = Date.now()
  const steady = performance.now()
  last.now += Math.max(0, wall - last.wall, steady - last.steady)
  Object.assign(last, { wall, steady })
  return last.now
}

/** Of a deadline on that clock; 0 or less once it has passed. */
export const getLimitedVisibleRemainingSeconds = (deadline: number, now: number) => Math.ceil((deadline - now) / 1000)
