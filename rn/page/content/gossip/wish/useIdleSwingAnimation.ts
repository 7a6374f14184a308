/*
 * Turns an element back and forth after a time without a touch, and repeats that until it is reset
 * or unmounted. The timer plays the swing and sets itself again, and the caller resets it on each
 * touch.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { CONSTANTS } from '@/page/content/gossip/wish/blessingRules'

const { IDLE_TIMEOUT, SWING_ANGLE, SWING_DURATION } = CONSTANTS

/** Swings something that was left alone for that many milliseconds, again and again. 0 and less leave it at rest. */
export function useIdleSwingAnimation(idleTimeout = IDLE_TIMEOUT) {
  const [swing] = useState(() => new Animated.Value(0))
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const playSwingAnimation = useCallback(() => {
    // The value goes to 1 and back in 300 ms each.
    const steps = [1, 0].map(toValue =>
      Animated.timing(swing, { toValue, duration: SWING_DURATION / 2, useNativeDriver: true }),
    )
    Animated.sequence(steps).start()
  }, [swing])

  // The old timer is cleared first, so at most one is running.
  const resetIdleTimer = useCallback(() => {
    clearTimeout(timer.current)
    if (!(idleTimeout > 0)) return
    timer.current = setTimeout(() => {
      playSwingAnimation()
      resetIdleTimer()
    }, idleTimeout)
  }, [idleTimeout, playSwingAnimation])

  // A new period makes a new resetIdleTimer, so the old timer is cleared before the next one
  // starts.
  useEffect(() => {
    resetIdleTimer()
    return () => {
      clearTimeout(timer.current)
      // Merely stopped, it might stay tilted.
      swing.setValue(0)
    }
  }, [resetIdleTimer, swing])

  // On its way to 1 the value passes 0.5, so the element tilts to -30 degrees, then to 30, and
  // returns the same way.
  const rotate = swing.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: ['0deg', `-${SWING_ANGLE}deg`, `${SWING_ANGLE}deg`],
  })
  return { resetIdleTimer, swingStyle: { transform: [{ rotate }] }, playSwingAnimation }
}
