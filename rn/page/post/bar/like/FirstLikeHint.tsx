/*
 * Shows a small bubble above the like option, holds it for a while, lets it fade and then reports
 * through onEnd. Three animated values, made once, are driven by one sequence that starts at
 * mount; the bubble itself takes no touches.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Props {
  /** Its place against the like option. */
  top?: number
  right?: number
  onEnd: () => void
}

const ground = '#2B2D38'

const { Room, Bubble, Words, Arrow } = makeParts(() => ({
  /** On the device what lies over the option is no wider than it, unless it has a width. */
  Room: view({ position: 'absolute', zIndex: 10, alignItems: 'flex-end', width: 240, pointerEvents: 'none' }),
  Bubble: animatedView({ paddingHorizontal: 12, borderRadius: 8, backgroundColor: ground }),
  Words: text({ fontSize: 13, lineHeight: 36, color: '#FFFFFF' }),
  Arrow: view({
    position: 'absolute',
    bottom: -4,
    right: 62,
    width: 10,
    height: 10,
    borderRadius: 2,
    backgroundColor: ground,
    transform: [{ rotate: '45deg' }],
  }),
}))

/**
 * Counted from the end of the entrance: 180 + 2600 + 180 gives 2960 ms from mount to onEnd.
 */
const displayTime = 2600

const move = (value: Animated.Value, toValue: number, duration: number, easing: (value: number) => number) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: true })

/** Comes up once, over the like option that the member has just used for the first time. */
export function FirstLikeHint({ top = -50, right = 0, onEnd }: Props) {
  // Kept in state so that renders reuse the same values; new ones would change the effect's
  // dependencies and restart the sequence.
  const [{ opacity, offset, scale }] = useState(() => ({
    opacity: new Animated.Value(0),
    offset: new Animated.Value(4),
    scale: new Animated.Value(0.96),
  }))
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    // The entrance lasts as long as its longest part, 180 ms, though the opacity is full at 140.
    // The offset goes from 4 to 0 and later to -6, so the bubble moves upwards both coming and
    // going.
    const course = Animated.sequence([
      Animated.parallel([
        move(opacity, 1, 140, Easing.out(Easing.quad)),
        move(offset, 0, 180, Easing.out(Easing.quad)),
        move(scale, 1, 180, Easing.out(Easing.back(1.1))),
      ]),
      Animated.delay(displayTime),
      Animated.parallel([move(opacity, 0, 180, Easing.in(Easing.quad)), move(offset, -6, 180, Easing.in(Easing.quad))]),
    ])
    // An unmount stops the sequence with finished false, so onEnd is not called for a hint that
    // was cut short.
    course.start(({ finished }) => finished && end())
    return () => course.stop()
  }, [opacity, offset, scale])

  return (
    <Room style={{ top, right }}>
      <Bubble style={{ opacity, transform: [{ translateY: offset }, { scale }] }}>
        <Arrow />
        <Words numberOfLines={1}>长按点赞，选择更多态度</Words>
      </Bubble>
    </Room>
  )
}
