import { use, useEffect, useMemo, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'

interface Props {
  /** Web addresses of the pictures, in order. Others are left out. */
  frames: readonly string[]
  /** Milliseconds from the first frame to the last. */
  duration?: number
  loop?: boolean
  /** Only what does not loop has an end. */
  onEnd?: () => void
  /** Its place, which needs a size. */
  style?: StyleProp<ViewStyle>
}

/** Pictures shown one after the other. All are drawn, and one at a time is seen: none is loaded again while it plays. */
export function FrameAnimation({ frames, duration = frames.length * 80, loop = true, onEnd, style }: Props) {
  const { appState } = use(PageStateContext)
  const [position] = useState(() => new Animated.Value(0))
  const [isLoaded, setLoaded] = useState(false)
  const loaded = useRef(0)
  const latestEnd = useRef(onEnd)
  latestEnd.current = onEnd

  const pictures = useMemo(() => frames.filter(frame => /^https?:/i.test(frame)), [frames])
  const count = pictures.length
  // A page in the background would loop on for nobody.
  const isRunning = isLoaded && (appState === 'running' || !loop)

  useEffect(() => {
    if (!isRunning) return
    position.setValue(0)
    const run = Animated.timing(position, { toValue: count, duration, easing: Easing.linear, useNativeDriver: true })
    const animation = loop ? Animated.loop(run) : run
    animation.start(({ finished }) => finished && latestEnd.current?.())
    return () => animation.stop()
  }, [isRunning, count, duration, loop, position])

  return (
    <View pointerEvents="none" style={[styles.box, style]}>
      {pictures.map((uri, index) => (
        <Animated.Image
          // biome-ignore lint/suspicious/noArrayIndexKey: a frame may come twice
          key={index}
          source={{ uri }}
          fadeDuration={0}
          onLoadEnd={() => {
            loaded.current += 1
            if (loaded.current === count) setLoaded(true)
          }}
          style={[styles.frame, { opacity: seenFrom(position, index) }]}
        />
      ))}
    </View>
  )
}

/** 1 from the frame's turn to the next one's, and 0 else. The first is seen before its turn. */
const seenFrom = (position: Animated.Value, index: number) => {
  const from = index || -1
  return position.interpolate({ inputRange: [from, from, index + 1, index + 1], outputRange: [0, 1, 1, 0] })
}

const styles = StyleSheet.create({
  box: { position: 'absolute', overflow: 'visible' },
  frame: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
})
