import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'

/** The beams come up as the medal's page opens, and swing in from their sides. */
export function useBeams() {
  const [shine] = useState(() => new Animated.Value(0))
  const [beams] = useState(() => {
    const swing = (from: string) => ({
      opacity: shine,
      transform: [{ rotate: shine.interpolate({ inputRange: [0, 1], outputRange: [from, '0deg'] }) }],
    })
    return { left: swing('24deg'), right: swing('-24deg') }
  })
  useEffect(() => {
    const motion = Animated.timing(shine, {
      toValue: 1,
      duration: 700,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    motion.start()
    return () => motion.stop()
  }, [shine])
  return beams
}
