import { type Ref, useImperativeHandle, useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { ScrollIndicatorStyles } from '@/components/motion/ScrollIndicatorStyles'

interface Props {
  /** Moves the thumb, without a redraw: to the scroll offset, at each scroll event. */
  ref?: Ref<{ setBarX: (x: number) => void }>
  /** The first and the last offset. */
  inputRange: [number, number]
  trackColor?: string
  barColor?: string
}

const { Wrapper, Container, Bar } = ScrollIndicatorStyles

/** Shows how far a row is scrolled. */
export function PositionIndicator({ ref, inputRange: [first, last], trackColor, barColor }: Props) {
  const [x] = useState(() => new Animated.Value(0))
  useImperativeHandle(ref, () => ({ setBarX: value => x.setValue(value) }), [x])
  const place = useMemo(() => {
    // Content narrower than its row would end before it begins, which the platform refuses.
    const inputRange = [first, Math.max(first, last)]
    return { transform: [{ translateX: x.interpolate({ inputRange, outputRange: [0, 13.2] }) }] }
  }, [x, first, last])
  return (
    <Wrapper>
      <Container style={trackColor ? { backgroundColor: trackColor } : null}>
        <Bar style={[{ width: 26.4 }, barColor ? { backgroundColor: barColor } : null, place]} />
      </Container>
    </Wrapper>
  )
}
