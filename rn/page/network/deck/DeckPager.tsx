import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { Animated, Dimensions, StyleSheet, View } from 'react-native'

interface Props {
  /** Which page it is. With another one, the next page comes from the right. */
  place: number
  children: ReactNode
}

interface Page {
  place: number
  content: ReactNode
}

/** Shows one page at a time, and moves on when its caller says so. While it moves, the page before is there too. */
export function DeckPager({ place, children }: Props) {
  const [progress] = useState(() => new Animated.Value(1))
  const [leaving, setLeaving] = useState<Page>()
  const drawn = useRef<Page>({ place, content: children })
  if (drawn.current.place !== place) setLeaving(drawn.current)
  drawn.current = { place, content: children }

  useLayoutEffect(() => {
    if (!leaving) return
    progress.setValue(0)
    const move = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: true })
    move.start(({ finished }) => finished && setLeaving(undefined))
    return () => move.stop()
  }, [leaving, progress])

  const { width } = Dimensions.get('window')
  const slide = (from: number, to: number) => ({
    transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  })
  return (
    <View style={styles.frame}>
      {leaving && leaving.place !== place ? (
        <Animated.View key={leaving.place} aria-hidden style={[styles.leaving, slide(0, -width)]}>
          {leaving.content}
        </Animated.View>
      ) : null}
      <Animated.View key={place} style={slide(width, 0)}>
        {children}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', paddingVertical: 20 },
  leaving: { position: 'absolute', top: 20, right: 0, left: 0, pointerEvents: 'none' },
})
