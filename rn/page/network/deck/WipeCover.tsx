import { memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, PanResponder, StyleSheet, View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { coverOf, type Line, lineHeight, type Point, shareLeft, wipe } from '@/page/network/deck/wipe'

interface Props {
  width: number
  height: number
  /** Half of it is gone. */
  onWiped: () => void
  /** What lies beneath. */
  children: ReactNode
}

const { Hint, HintText } = makeParts(() => ({
  Hint: view({ ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' }),
  HintText: text({ fontSize: 17, fontWeight: '600', color: '#FFFFFF' }),
}))

const actions = [{ name: 'activate', label: '擦开' }]

/** Hides something until a finger has wiped half of the cover away. */
export function WipeCover({ width, height, onWiped, children }: Props) {
  const [cover, setCover] = useState<readonly Line[]>(() => coverOf(width, height))
  const [isWiped, setWiped] = useState(false)
  const [opacity] = useState(() => new Animated.Value(1))
  const isStill = useStillness(isWiped, cover)

  const open = () => {
    if (isWiped) return
    setWiped(true)
    Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: true }).start()
    onWiped()
  }
  const latest = useRef(cover)
  const touch = useEffectEvent((from: Point, to: Point) => {
    latest.current = wipe(latest.current, from, to)
    setCover(latest.current)
    if (shareLeft(latest.current, width) <= 0.5) open()
  })
  const [{ panHandlers }] = useState(() => {
    let start: Point = { x: 0, y: 0 }
    let last = start
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The page may not scroll away under the finger.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        start = { x: nativeEvent.locationX, y: nativeEvent.locationY }
        last = start
        touch(start, start)
      },
      onPanResponderMove: (_event, { dx, dy }) => {
        const now = { x: start.x + dx, y: start.y + dy }
        touch(last, now)
        last = now
      },
    })
  })

  return (
    <View style={{ width, height }}>
      <View aria-hidden={!isWiped} style={styles.whole}>
        {children}
      </View>
      {/* It stays: a view that goes while a finger is on it would lose the next touch. */}
      <Animated.View
        {...panHandlers}
        accessible={!isWiped}
        accessibilityRole="button"
        accessibilityLabel="擦开卡片"
        accessibilityActions={actions}
        onAccessibilityAction={open}
        aria-hidden={isWiped}
        style={[StyleSheet.absoluteFill, { opacity, pointerEvents: isStill ? 'none' : 'auto' }]}
      >
        {cover.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
          <CoverLine key={place} line={line} depth={place / cover.length} />
        ))}
        {cover.every(line => line.length === 1) ? (
          <Hint>
            <HintText>用手指擦一擦</HintText>
          </Hint>
        ) : null}
      </Animated.View>
    </View>
  )
}

/** Whoever goes on rubbing must not press what has appeared beneath: that waits until the finger has come to rest. */
function useStillness(isWiped: boolean, touched: unknown) {
  const [isStill, setStill] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch begins the wait anew
  useEffect(() => {
    if (!isWiped) return
    const timer = setTimeout(() => setStill(true), 600)
    return () => clearTimeout(timer)
  }, [isWiped, touched])
  return isStill
}

const CoverLine = memo(function CoverLine({ line, depth }: { line: Line; depth: number }) {
  const backgroundColor = `hsl(222, 62%, ${76 - 16 * depth}%)`
  return (
    <View style={styles.line}>
      {line.map(([left, right]) => (
        <View key={left} style={[styles.piece, { left, width: right - left, backgroundColor }]} />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  whole: { flex: 1 },
  line: { height: lineHeight, pointerEvents: 'none' },
  // A little higher than its line: no gap may show between two.
  piece: { position: 'absolute', top: 0, height: lineHeight + 0.5 },
})
