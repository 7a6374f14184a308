/*
 * Asks a server to rewrite a text and polls for the result, publishing what it learns through the
 * held state. begin cancels the run before it, sends the request and hands over to pollStatus,
 * which re-arms itself by timer until the status is no longer pending or the deadline has passed.
 * Each run keeps the token it began with, and after a wait it goes on only while that still
 * matches.
 */
import { HeldState } from '@/core/list/HeldState'
import { err_to_msg } from '@/core/request/RequestError'
import type { Described, Polished } from '@/page/profile/edit/description/aiDescription'

export interface PolishRequests {
  optimizeDescription: (text: string, experience: Described | undefined, force?: boolean) => Promise<Polished>
  getDescriptionStatus: (experience?: Described) => Promise<Polished>
}

interface State {
  /** The latest answer. */
  answer: Polished
  isTimedOut: boolean
  /** Why the server would not begin. */
  error?: string
}

const pause = 2000
const patience = 60_000
const pending = { status: 'pending' }

/** Has a text written anew, and asks until it is there. A newer run makes an older one void. */
export class Polishing extends HeldState<State> {
  private token = 0
  private deadline = 0
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly requests: PolishRequests) {
    super({ answer: pending, isTimedOut: false })
  }

  readonly begin = async (text: string, experience?: Described, force = false) => {
    this.stop()
    const { token } = this
    // Counted from before the first request, so a slow start uses up the same 60 seconds.
    this.deadline = Date.now() + patience
    this.change({ answer: pending, isTimedOut: false, error: undefined })
    try {
      await this.requests.optimizeDescription(text, experience, force)
    } catch (error) {
      // An empty answer has no status, so it no longer reads as pending.
      if (token === this.token) this.change({ answer: {}, error: err_to_msg(error) })
      return
    }
    await this.pollStatus(token, experience)
  }

  readonly stop = () => {
    this.token += 1
    clearTimeout(this.timer)
  }

  private async pollStatus(token: number, experience?: Described): Promise<void> {
    if (token !== this.token) return
    // What cannot be asked now can be later.
    const answer = await this.requests.getDescriptionStatus(experience).catch(() => undefined)
    if (token !== this.token) return
    if (answer) this.change({ answer })
    if (answer && answer.status !== 'pending') return
    // Checked only after an ask: one that ends at 59 s still sets the timer, and the run times out
    // after the ask at 61 s.
    if (Date.now() >= this.deadline) return this.change({ isTimedOut: true })
    this.timer = setTimeout(() => void this.pollStatus(token, experience), pause)
  }
}
