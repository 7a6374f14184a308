import { type Ref, use, useEffect, useImperativeHandle, useState } from 'react'
import { Animated, Easing, type ImageStyle, type StyleProp } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'

interface Props {
  ref?: Ref<{ startAnimation: () => void }>
  /** The picture's address. */
  loadUrl?: string
  /** It turns as long as it is shown; else once, for each `startAnimation`. */
  loop?: boolean
  /** Milliseconds of a turn. */
  duration?: number
  onAnimationEnd?: () => void
  imageStyle?: StyleProp<ImageStyle>
}

/** An icon of the network that turns around. */
export function RemoteAnimationIcon({ ref, loadUrl, loop = false, duration = 300, onAnimationEnd, imageStyle }: Props) {
  const { appState } = use(PageStateContext)
  const [turn] = useState(() => new Animated.Value(0))
  const [rotation] = useState(() => ({
    transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
  }))
  const makeTurn = (easing: (value: number) => number) => {
    turn.setValue(0)
    return Animated.timing(turn, { toValue: 1, duration, easing, useNativeDriver: true })
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function is no new turn
  useEffect(() => {
    if (!loop || appState === 'paused') return
    const turns = Animated.loop(makeTurn(Easing.linear))
    turns.start()
    return () => turns.stop()
  }, [loop, duration, appState])

  useImperativeHandle(ref, () => ({
    startAnimation() {
      if (!loop) makeTurn(Easing.inOut(Easing.ease)).start(({ finished }) => finished && onAnimationEnd?.())
    },
  }))
  return loadUrl ? <Animated.Image source={{ uri: loadUrl }} style={[imageStyle, rotation]} /> : null
}
