/*
 * A switch made of a track, a coloured ground that fades in over it, and a circle that slides
 * across. Two animated values between 0 and 1 drive it: one follows `switchOn` and is the opacity
 * of the ground, the other follows `wished`, or `switchOn` when nothing is wished, and moves the
 * circle. While a change is on its way, the circle also holds a loading ring. The only state kept
 * here is that of the animation.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

interface Props {
  switchOn: boolean
  /** Where it goes, while that is on its way: the circle is there already, the colour still tells how it stands. */
  wished?: boolean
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
  Circle: animatedView({
    position: 'absolute',
    left: inset,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
  }),
}))

/**
 * A width that is missing or not a number, such as '50%', counts as the usual one, because the
 * circle's way is reckoned in plain numbers.
 */
const widthOf = (style: StyleProp<ViewStyle>, usual: number) => {
  const { width } = StyleSheet.flatten(style) ?? {}
  return typeof width === 'number' ? width : usual
}

const ringSize = { width: 14, height: 14 }

function useSlide(isOn: boolean, duration: number) {
  // One animated value lasts as long as the component. It starts at the end where it belongs, so
  // nothing slides when the switch first appears.
  const [place] = useState(() => new Animated.Value(isOn ? 1 : 0))
  useEffect(() => {
    // The native driver takes opacity and transform but not layout such as `left`; the ground and
    // the circle are animated by those two alone.
    const slide = Animated.timing(place, { toValue: isOn ? 1 : 0, duration, useNativeDriver: true })
    slide.start()
    // A change in the middle of a slide stops the old one, and the next sets out from where the
    // value stands.
    return () => slide.stop()
  }, [place, isOn, duration])
  return place
}

/** Shows what its caller says; a press only reports. */
export function SlideSwitch({
  switchOn,
  wished,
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
  const colour = useSlide(switchOn, duration)
  const place = useSlide(wished ?? switchOn, duration)

  // The inset stays free at both ends: usually 44 - 20 - 2 * 2 = 20, and 36 - 16 - 4 = 16 for a
  // track of 36 with a circle of 16.
  const way = widthOf(containerStyle, 44) - widthOf(circleStyle, 20) - 2 * inset
  // Stands last among the circle's styles, so it replaces a `transform` in `circleStyle`.
  const slid = { transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, way] }) }] }
  return (
    <Track
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={switchOn}
      aria-busy={wished !== undefined}
      activeOpacity={0.9}
      hitSlop={8}
      pressThrottle={pressThrottle}
      onPress={onPress}
      style={containerStyle}
    >
      <Ground style={{ opacity: colour, backgroundColor: backgroundColorOn }} />
      {children}
      <Circle style={[{ backgroundColor: switchOn ? circleColorOn : circleColorOff }, circleStyle, slid]}>
        {wished === undefined ? null : (
          <LoadingIcon source={iconPictures.loading} tintColor={backgroundColorOn} style={ringSize} />
        )}
      </Circle>
    </Track>
  )
}
