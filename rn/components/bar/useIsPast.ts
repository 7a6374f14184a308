import { useEffect, useState } from 'react'
import type { Animated } from 'react-native'

/** Whether an animated value lies above the limit. Only a change of that draws anew. */
export function useIsPast(
  value: Animated.Value | Animated.AnimatedInterpolation<number>,
  limit: number,
  atFirst = false,
) {
  const [isPast, setPast] = useState(atFirst)
  useEffect(() => {
    const id = value.addListener(({ value }) => setPast(value > limit))
    return () => value.removeListener(id)
  }, [value, limit])
  return isPast
}
