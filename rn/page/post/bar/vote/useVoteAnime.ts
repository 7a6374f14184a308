import { useEffect, useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'

/** From 0 to 1: results slide in when the member votes, and stand there when the vote is older than the card. */
export function useVoteAnime(voted: boolean) {
  const [value] = useState(() => new Animated.Value(voted ? 1 : 0))
  const before = useRef(voted)

  useEffect(() => {
    if (voted === before.current) return
    before.current = voted
    value.setValue(0)
    if (voted) startVoteAnime(value)
  }, [voted, value])
  useEffect(() => () => value.stopAnimation(), [value])
  return value
}

// Widths are no affair of the native driver.
const startVoteAnime = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 500, easing: Easing.linear, useNativeDriver: false }).start()
