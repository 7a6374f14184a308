import { reportCaughtError } from '@/core/tracking/reportCaughtError'

/** Calls every listener. One that fails keeps no other from hearing, and the sender knows nothing of it. */
export function tellAll<Args extends unknown[]>(
  event: string,
  listeners: Iterable<(...args: Args) => void>,
  ...args: Args
) {
  for (const hear of listeners) {
    try {
      hear(...args)
    } catch (error) {
      console.error(error)
      reportCaughtError('broadcast', error, { action: event })
    }
  }
}
