/*
 * Springs a "+1" into place, fades it out and tells its owner that it is over. A timer gives that
 * signal, not the animation, and its 1300 ms are the 500 of the delay and the 800 of the fade.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, type TextStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  /** It has gone, or its card has. */
  onEnd: () => void
  style?: StyleProp<TextStyle>
}

const { Place, One } = makeParts(tokens => ({
  Place: animatedView({ position: 'absolute', bottom: 45, right: 0, zIndex: 10 }),
  One: text({ fontSize: 18, lineHeight: 22, fontWeight: '600', color: tokens['common-blue'] }),
}))

/** Stands over a like option for a moment after a like. */
export function PlusOne({ onEnd, style }: Props) {
  const [{ opacity, rise }] = useState(() => ({ opacity: new Animated.Value(1), rise: new Animated.Value(0) }))
  // Not among the effect's dependencies, so a new `onEnd` does not start the course again.
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    const course = Animated.parallel([
      Animated.spring(rise, { toValue: 1, tension: 160, friction: 6, useNativeDriver: true }),
      Animated.sequence([
        Animated.delay(500),
        Animated.timing(opacity, { toValue: 0, duration: 800, easing: Easing.quad, useNativeDriver: true }),
      ]),
    ])
    course.start()
    const timer = setTimeout(end, 1300)
    return () => {
      clearTimeout(timer)
      course.stop()
      // Runs at unmount even if the timer has already called it, so `onEnd` must bear a second
      // call.
      end()
    }
  }, [opacity, rise])

  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [16, 0] })
  return (
    <Place pointerEvents="none" style={{ opacity, transform: [{ translateY }] }}>
      <One style={style}>+1</One>
    </Place>
  )
}
