import { useState } from 'react'
import { Animated } from 'react-native'

const steps = [-8, 8, -6, 6, -3, 0]

/** Moves a view to and fro for a moment, to point at it. */
export function useShake() {
  const [translateX] = useState(() => new Animated.Value(0))
  const shake = (done?: () => void) =>
    Animated.sequence(
      steps.map(toValue => Animated.timing(translateX, { toValue, duration: 60, useNativeDriver: true })),
    ).start(done)
  return { translateX, shake }
}
