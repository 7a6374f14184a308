/*
 * Plays one short flight of a picture over its parent and then calls onEnd. A single animated
 * value runs from 0 to 1 and drives opacity, height and scale together.
 */
import { useEffect, useState } from 'react'
import { Animated, Image, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  uri?: string
  onEnd: () => void
}

const { Layer } = makeParts(() => ({
  Layer: animatedView({ ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 10 }),
}))

/** The kind that was just picked: it rises from the like icon and lands in it. */
export function ChosenKind({ uri, onEnd }: Props) {
  const [flight] = useState(() => new Animated.Value(0))
  // onEnd is not among the effect's dependencies, so a new callback from the parent does not
  // restart the flight.
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    const course = Animated.timing(flight, { toValue: 1, duration: 650, useNativeDriver: true })
    // Stopping at unmount reports finished as false, so onEnd runs after a full flight only.
    course.start(({ finished }) => finished && end())
    return () => course.stop()
  }, [flight])

  // At value 0.45 the picture is 30 up and twice its size; it fades only from 0.85 on.
  const [look] = useState(() => ({
    opacity: flight.interpolate({ inputRange: [0, 0.85, 1], outputRange: [1, 1, 0] }),
    transform: [
      { translateY: flight.interpolate({ inputRange: [0, 0.45, 1], outputRange: [-10, -30, 0] }) },
      { scale: flight.interpolate({ inputRange: [0, 0.45, 1], outputRange: [1, 2, 0.9] }) },
    ],
  }))
  return (
    <Layer pointerEvents="none" style={look}>
      <Image source={{ uri }} style={styles.picture} />
    </Layer>
  )
}

const styles = StyleSheet.create({ picture: { width: 20, height: 20 } })
