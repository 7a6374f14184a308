import { createContext } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { doubleTap } from '@/core/util/doubleTap'

/** Nobody reads and decides faster. */
const timeToRead = 500
/** How far from each other the taps of a finger lie that has not paused, in points. */
const reach = 40

/** What lies under the finger. A tap on what has just come there was meant for what was there before. */
export class Ground {
  private settledAt = Number.NEGATIVE_INFINITY
  private lastTap?: { pageX: number; pageY: number }

  /** Rows follow the taps of their own list: elsewhere than at the last one, a tap means what it meets. */
  constructor(private readonly mindsLastTapOnly = false) {}

  /** Something else has come to lie there. */
  readonly disturb = () => {
    this.settledAt = Date.now() + timeToRead
  }

  /** Whether a tap counts now. One that does not begins the pause anew. */
  readonly takesTap = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    // Keyboards and screen readers press without a place, and mean what they press.
    if (!pageX && !pageY) return true
    const last = this.lastTap
    this.lastTap = { pageX, pageY }
    const now = Date.now()
    const left = this.settledAt - now
    // The clock of a phone may be set back.
    if (left <= 0 || left > timeToRead) return true
    if (this.mindsLastTapOnly && !(last && Math.hypot(last.pageX - pageX, last.pageY - pageY) < reach)) return true
    this.settledAt = Math.max(this.settledAt, now + doubleTap)
    return false
  }
}

/** Whom a touchable asks whether its press counts. */
export const GroundContext = createContext<Ground | undefined>(undefined)
