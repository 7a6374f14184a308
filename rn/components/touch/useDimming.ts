import { useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'

/** The opacity of what dims at a press and comes back slowly. Without a press it has none of its own. */
export function useDimming() {
  const [opacity, setOpacity] = useState<number>()
  const fading = useRef<Animated.Value>(null)

  const dim = (activeOpacity: number) => {
    fading.current?.stopAnimation()
    fading.current = new Animated.Value(activeOpacity)
    fading.current.addListener(({ value }) => setOpacity(value))
    setOpacity(activeOpacity)
  }
  const undim = (toValue: number) => {
    if (!fading.current) return
    const easing = Easing.inOut(Easing.quad)
    Animated.timing(fading.current, { toValue, duration: 250, easing, useNativeDriver: false }).start(
      ({ finished }) => finished && setOpacity(undefined),
    )
  }
  return { opacity, dim, undim }
}
