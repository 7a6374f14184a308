import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

/** For a bar over pages that nobody swipes: its underline slides to the tab that was chosen. */
export function useTabPlace(activeTab: number) {
  const [place] = useState(() => new Animated.Value(activeTab))
  useEffect(() => {
    const slide = Animated.timing(place, { toValue: activeTab, duration: 200, useNativeDriver: true })
    slide.start()
    return () => slide.stop()
  }, [place, activeTab])
  return place
}
