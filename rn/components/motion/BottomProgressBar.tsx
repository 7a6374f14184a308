/*
 * Draws a thin bar whose fill glides to each new `progress` within a tenth of a second; on
 * mounting it stands there at once.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

const { Track, Fill } = makeParts(() => ({
  Track: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: 'rgba(255,255,255,0.3)',
  }),
  Fill: animatedView({ height: 2, backgroundColor: '#6697FF' }),
}))

/** Along the lower edge of a picture: how much is done, from 0 to 100. */
export function BottomProgressBar({ progress }: { progress: number }) {
  const [value] = useState(() => new Animated.Value(progress))
  // 40 becomes '40%'. Values outside 0 to 100 are not clamped, so 120 gives '120%'.
  const [width] = useState(() => value.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }))

  useEffect(() => {
    // The native driver cannot animate `width`, so this runs in JavaScript. A change midway stops
    // the move, and the next one goes on from there.
    const move = Animated.timing(value, { toValue: progress, duration: 100, useNativeDriver: false })
    move.start()
    return () => move.stop()
  }, [progress, value])

  return (
    <Track accessibilityRole="progressbar" accessibilityLabel="进度" aria-valuenow={progress}>
      <Fill style={{ width }} />
    </Track>
  )
}
