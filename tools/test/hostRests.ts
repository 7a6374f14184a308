import { vi } from 'vitest'
import { allDrawn } from './allDrawn'
import { hostOfCaller } from './runningHost'

/** A player that tells of each moment is never at rest. */
const patience = 1000

/** Waits until the host has worked off what the app has called, and the app has drawn what came of it. */
export async function hostRests() {
  const start = performance.now()
  await allDrawn()
  while (hostOfCaller().bridge.calls > 0 && !vi.isFakeTimers() && performance.now() - start < patience) {
    await new Promise(resolve => setTimeout(resolve))
    await allDrawn()
  }
}
