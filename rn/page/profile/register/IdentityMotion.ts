import { Animated, Easing } from 'react-native'
import type { CareerEntry } from '@/page/profile/register/CareerEntry'

/** From the top of a row to that of the next one. */
export const rowHeight = 102

const easing = Easing.out(Easing.cubic)

/** A part comes up during its share of the time. */
const rising = (value: Animated.Value, from: number, to: number) => {
  const during = (start: number, end: number) =>
    value.interpolate({ inputRange: [from, to], outputRange: [start, end], extrapolate: 'clamp' })
  return { opacity: during(0, 1), transform: [{ translateY: during(24, 0) }] }
}

/** Makes room for a row. */
const unfolding = (value: Animated.Value) => ({
  height: Animated.multiply(value, rowHeight),
  opacity: value,
  overflow: 'hidden' as const,
})

/** How the form of one identity comes into sight. */
export class IdentityMotion {
  private readonly coming = new Animated.Value(0)
  private readonly button = new Animated.Value(0)
  private readonly profession = new Animated.Value(0)
  private readonly positionType = new Animated.Value(0)

  readonly firstVisibleFormStyle = rising(this.coming, 0, 0.7)
  readonly secondVisibleFormStyle = rising(this.coming, 0.3, 1)
  readonly iconStyle = {
    opacity: this.coming,
    transform: [{ scale: this.coming.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] }) }],
  }
  readonly greyIconStyle = { opacity: Animated.subtract(1, this.coming) }
  readonly btnStyle = rising(this.button, 0, 1)
  readonly professionStyle = unfolding(this.profession)
  readonly positionTypeStyle = unfolding(this.positionType)

  /** Begins anew, with the rows that belong to what is filled in. */
  reset({ company, position }: CareerEntry) {
    this.coming.setValue(0)
    this.profession.setValue(company ? 1 : 0)
    this.positionType.setValue(position ? 1 : 0)
    return this
  }

  /** The button comes along when the page opens; afterwards it stands there. */
  startAnime(delay = 0, isOpening = false) {
    this.button.setValue(isOpening ? 0 : 1)
    const course = { toValue: 1, delay, duration: 400, easing, useNativeDriver: true }
    Animated.parallel([Animated.timing(this.coming, course), Animated.timing(this.button, course)]).start()
  }

  startOpenProfession(delay: number) {
    open(this.profession, delay)
  }
  startOpenPositionType(delay: number) {
    open(this.positionType, delay)
  }

  dispose() {
    for (const value of [this.coming, this.button, this.profession, this.positionType]) value.stopAnimation()
  }
}

function open(value: Animated.Value, delay: number) {
  value.setValue(0)
  Animated.timing(value, { toValue: 1, delay, duration: 250, easing, useNativeDriver: false }).start()
}
