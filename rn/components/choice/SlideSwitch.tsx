import { type ReactNode, useEffect, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

interface Props {
  switchOn: boolean
  onPress?: () => void
  /** For a switch that is saved at once: within so many milliseconds a further press would take it back. */
  pressThrottle?: number
  containerStyle?: StyleProp<ViewStyle>
  circleStyle?: StyleProp<ViewStyle>
  backgroundColorOn?: string
  circleColorOff?: string
  circleColorOn?: string
  /** Milliseconds of the slide. */
  duration?: number
  /** Lies on the track, beneath the circle. */
  children?: ReactNode
  accessibilityLabel?: string
}

const inset = 2

const { Track, Ground, Circle } = makeParts(tokens => ({
  Track: touchable({
    justifyContent: 'center',
    width: 44,
    height: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: tokens['common-disabled'],
  }),
  Ground: animatedView({ position: 'absolute', inset: 0 }),
  Circle: animatedView({ position: 'absolute', left: inset, width: 20, height: 20, borderRadius: 10 }),
}))

const widthOf = (style: StyleProp<ViewStyle>, usual: number) => {
  const { width } = StyleSheet.flatten(style) ?? {}
  return typeof width === 'number' ? width : usual
}

/** Shows what its caller says; a press only reports. */
export function SlideSwitch({
  switchOn,
  onPress,
  pressThrottle,
  containerStyle,
  circleStyle,
  backgroundColorOn = color.blue_500,
  circleColorOff = 'white',
  circleColorOn = 'white',
  duration = 200,
  children,
  accessibilityLabel,
}: Props) {
  const [place] = useState(() => new Animated.Value(switchOn ? 1 : 0))
  useEffect(() => {
    const slide = Animated.timing(place, { toValue: switchOn ? 1 : 0, duration, useNativeDriver: true })
    slide.start()
    return () => slide.stop()
  }, [place, switchOn, duration])

  const way = widthOf(containerStyle, 44) - widthOf(circleStyle, 20) - 2 * inset
  const slid = { transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }] }
  return (
    <Track
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={switchOn}
      activeOpacity={0.9}
      hitSlop={8}
      pressThrottle={pressThrottle}
      onPress={onPress}
      style={containerStyle}
    >
      <Ground style={{ opacity: place, backgroundColor: backgroundColorOn }} />
      {children}
      <Circle style={[{ backgroundColor: switchOn ? circleColorOn : circleColorOff }, circleStyle, slid]} />
    </Track>
  )
}
