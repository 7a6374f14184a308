import { setImmediate } from 'node:timers'
import { vi } from 'vitest'

const RealDate = Date
let ahead = 0
let held: number | undefined
let task: number | undefined

/** A task takes no time, however busy the machine is: two taps in one are a double tap. */
function now() {
  if (task === undefined) {
    task = RealDate.now()
    setImmediate(() => {
      task = undefined
    })
  }
  return (held ?? task) + ahead
}

/** Keeps pace with the real clock, as a faked one does not when the machine is busy. */
const AheadDate = new Proxy(RealDate, {
  construct: (date, args, target) => Reflect.construct(date, args.length > 0 ? args : [now()], target),
  get: (date, name) => (name === 'now' ? now : Reflect.get(date, name)),
})

/**
 * Each test begins a minute after the last one's end: a double tap, which opens one page, must not reach from one test
 * into the next.
 */
export function startClock() {
  ahead += 60_000
  globalThis.Date = AheadDate
}

/** Lets the app believe that it is later. Timers go on as they were, unless the test has faked them. */
export function passTime(ms: number) {
  if (vi.isFakeTimers()) vi.advanceTimersByTime(ms)
  else ahead += ms
}

/** From now on time passes only with `passTime`: for taps that come sooner than a busy machine could make them. */
export function holdTime() {
  held = RealDate.now()
}

/** Some tests have a clock of their own. */
export function stopClock() {
  const end = Date.now()
  held = undefined
  vi.useRealTimers()
  ahead = Math.max(ahead, end - RealDate.now())
}
