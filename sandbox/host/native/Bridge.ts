import type { HostLog } from '../HostLog'
import type { Switches } from '../Switches'
import { describeCall } from './describeCall'

// biome-ignore lint/suspicious/noExplicitAny: each method has its own arguments
type Methods = Record<string, boolean | ((...args: any[]) => unknown)>

/** As on the device, a call returns at once, and is worked off after the current task, in its turn. */
export class Bridge {
  /** How many calls are under way. */
  calls = 0

  constructor(
    private readonly log: HostLog,
    private readonly switches: Pick<Switches, 'callDelay'>,
  ) {}

  lend<T extends object>(methods: T) {
    const entries = Object.entries(methods as unknown as Methods).map(([name, method]) => {
      if (typeof method === 'boolean') return [name, method]
      const call = (...args: unknown[]) => {
        this.log.add(describeCall(name, args))
        this.calls += 1
        setTimeout(() => {
          // What it leads to at once is under way before it ends.
          try {
            method(...args)
          } finally {
            this.calls -= 1
          }
        }, this.switches.callDelay)
      }
      return [name, call]
    })
    return Object.fromEntries(entries) as T
  }

  /** A request is asked at once. Only its answer is late. */
  lendRequest<Args extends unknown[], Answer>(ask: (...args: Args) => Promise<Answer>) {
    return async (...args: Args) => {
      const answer = ask(...args)
      const { callDelay } = this.switches
      if (callDelay === 0) return answer
      await answer.catch(() => {})
      this.calls += 1
      await new Promise(resolve => setTimeout(resolve, callDelay))
      this.calls -= 1
      return answer
    }
  }
}
