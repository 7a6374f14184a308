/*
 * Draws three grey shapes that fade in and out together. One looped value drives a single opacity
 * style that they share, so they stay in step.
 */
import { useState } from 'react'
import { Animated } from 'react-native'
import { useLoop } from '@/components/loader/useLoop'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

const { Container, Header, Progress, Card } = makeParts(tokens => ({
  Container: view({ padding: 16, gap: 16 }),
  Header: animatedView({ width: '60%', height: 24, borderRadius: 4, backgroundColor: tokens['common-disabled'] }),
  Progress: animatedView({ height: 8, borderRadius: 4, backgroundColor: tokens['common-disabled'] }),
  Card: animatedView({ height: 160, borderRadius: 8, backgroundColor: tokens['common-disabled'] }),
}))

/**
 * A round takes two seconds and ends at 0, where it began, so the next one starts without a jump.
 * The native driver can move opacity, but not colours or sizes.
 */
const pulse = (value: Animated.Value) =>
  Animated.sequence([
    Animated.timing(value, { toValue: 1, duration: 1000, useNativeDriver: true }),
    Animated.timing(value, { toValue: 0, duration: 1000, useNativeDriver: true }),
  ])

/** The shape of a page with a title, a progress bar and a card. It breathes. */
export function PulseSkeleton() {
  const value = useLoop(pulse)
  // Made on the first render and kept, so later renders reuse the same interpolation. A value of
  // 0.5 gives an opacity of 0.5.
  const [faded] = useState(() => ({ opacity: value.interpolate({ inputRange: [0, 1], outputRange: [0.3, 0.7] }) }))
  return (
    <Container>
      <Header style={faded} />
      <Progress style={faded} />
      <Card style={faded} />
    </Container>
  )
}
