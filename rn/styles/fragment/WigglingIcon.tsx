/*
 * Swings a bell three times, lets it rest and hands that round to useLoop. A single animated value
 * carries the motion: wiggleAndRest moves it between -2 and 1, and the component turns it into
 * degrees.
 */
import { useMemo } from 'react'
import { Animated, Easing } from 'react-native'
import { useLoop } from '@/components/loader/useLoop'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image } from '@/components/parts/Part'
import bell from '@/resource/fragment/bell.png'

const { Swing, Bell } = makeParts(() => ({
  Swing: animatedView({ width: 14, height: 14 }),
  Bell: image({ width: '100%', height: '100%' }),
}))

function wiggleAndRest(value: Animated.Value) {
  const moves = [-2, 1, 0].map(toValue => ({ toValue, duration: 150, easing: Easing.ease, useNativeDriver: true }))
  // Nine moves of 150 ms take 1350 ms, so with the rest of 2000 ms a round lasts 3350 ms. Each
  // wiggle ends at 0, so the bell rests upright.
  const wiggles = [1, 2, 3].flatMap(() => moves.map(move => Animated.timing(value, move)))
  return Animated.sequence([...wiggles, Animated.delay(2000)])
}

/** A bell that rings now and then. */
export function WigglingIcon() {
  const value = useLoop(wiggleAndRest)
  const turn = useMemo(() => {
    // One unit is ten degrees: -2 gives -20deg, and 0 gives 0deg.
    const rotate = value.interpolate({ inputRange: [-2, 1], outputRange: ['-20deg', '10deg'] })
    return { transform: [{ rotate }] }
  }, [value])
  return (
    <Swing style={turn}>
      <Bell source={bell} resizeMode="contain" />
    </Swing>
  )
}

export default WigglingIcon
