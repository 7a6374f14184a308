import { use, useState } from 'react'
import { Animated, PanResponder, type PanResponderGestureState } from 'react-native'
import { OpenRowContext } from '@/components/list/OpenRowContext'

/** What a finger may stray before it means something, in points. */
const slop = 5
/** How fast it must be, in points a millisecond, for its direction alone to decide. */
const push = 0.3
/** How much of a way beyond the end a row follows. */
const stretch = 0.2

const way = {
  speed: 24,
  bounciness: 0,
  overshootClamping: true,
  // The last half point is not seen, and would take as long as all the rest.
  restDisplacementThreshold: 0.5,
  restSpeedThreshold: 5,
  useNativeDriver: true,
}

/** Moves a row to the left by a finger, as far as `width`, where it stays until it is closed. */
export function useSwipe(width: number) {
  const openRow = use(OpenRowContext)
  const [isAside, setAside] = useState(false)

  const [swipe] = useState(() => {
    const place = new Animated.Value(0)
    let isOpen = false
    let now = 0
    let start = 0
    place.addListener(({ value }) => {
      now = value
    })

    const settle = (open: boolean, speed = 0) => {
      isOpen = open
      const toValue = open ? -width : 0
      // Until it has come to rest, a tap in haste must not reach what the row holds.
      Animated.spring(place, { ...way, toValue, velocity: speed * 1000 }).start(({ finished }) => {
        if (finished && !open) setAside(false)
      })
    }
    const close = () => {
      if (isOpen) settle(false)
    }

    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.abs(dx) > 1.5 * Math.abs(dy) && (isOpen ? Math.abs(dx) > slop : dx < -slop),
      // The list around it may not take the finger over.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        if (openRow && openRow.current !== close) {
          openRow.current?.()
          openRow.current = close
        }
        place.stopAnimation()
        start = now
        setAside(true)
      },
      onPanResponderMove: (_event, { dx }) => {
        const wanted = Math.min(start + dx, 0)
        place.setValue(wanted < -width ? -width + (wanted + width) * stretch : wanted)
      },
      onPanResponderRelease: (_event, gesture) => settle(staysOpen(gesture, isOpen, width), gesture.vx),
      onPanResponderTerminate: () => settle(isOpen),
    })
    return { place, panHandlers, close }
  })
  return { ...swipe, isAside }
}

/** A push decides by its direction; without one, a tenth of the way is enough. */
function staysOpen({ dx, vx }: PanResponderGestureState, wasOpen: boolean, width: number) {
  if (Math.abs(vx) > push) return vx < 0
  return wasOpen ? dx < width / 10 : dx < -width / 10
}
