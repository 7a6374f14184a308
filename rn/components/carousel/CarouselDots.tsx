import { range } from 'es-toolkit'
import { type ReactElement, useState } from 'react'
import { Animated, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

interface Props {
  count: number
  /** The slide in front, and how far the finger has moved it: from -1, which is the last one, to `count`, the first. */
  place: Animated.AnimatedSubtraction<number>
  dot?: ReactElement
  activeDot?: ReactElement
  style?: StyleProp<ViewStyle>
}

const { Row, Place, Dot, ActiveDot } = makeParts(tokens => ({
  Row: view({
    position: 'absolute',
    right: 0,
    bottom: 8,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // On the device, dots that hang below a row without a height are as wide as the row.
    minHeight: 1,
  }),
  Place: animatedView({}, { above: { zIndex: 1 } }),
  Dot: view({ width: 6, height: 6, marginHorizontal: 3, borderRadius: 3, backgroundColor: tokens['common-disabled'] }),
  ActiveDot: view({
    width: 14,
    height: 6,
    marginHorizontal: 3,
    borderRadius: 3,
    backgroundColor: tokens['common-blue'],
  }),
}))

/** The active dot slides along the others, and they make room: nothing is drawn for that. */
export function CarouselDots({ count, place, dot = <Dot />, activeDot = <ActiveDot />, style }: Props) {
  const [widths] = useState(() => ({ dot: new Animated.Value(0), active: new Animated.Value(0) }))
  const places = range(-1, count + 1)
  const move = (width: Animated.Value, stepsAt: (place: number) => number) => {
    const steps = place.interpolate({ inputRange: places, outputRange: places.map(stepsAt) })
    return { transform: [{ translateX: Animated.multiply(steps, width) }] }
  }
  const keep = (width: Animated.Value) => (event: LayoutChangeEvent) => width.setValue(event.nativeEvent.layout.width)

  return (
    <Row pointerEvents="none" aria-hidden style={style}>
      <Place above onLayout={keep(widths.active)} style={move(widths.dot, at => (at + count) % count)}>
        {activeDot}
      </Place>
      {range(1, count).map(index => (
        // Those that the active one has passed stand where it began.
        <Place
          key={index}
          onLayout={keep(widths.dot)}
          style={move(widths.active, at => ((at + count) % count >= index ? -1 : 0))}
        >
          {dot}
        </Place>
      ))}
    </Row>
  )
}
