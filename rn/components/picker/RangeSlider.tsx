import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { RangeLabelTrack } from '@/components/motion/RangeLabelTrack'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'
import { RangeThumb } from '@/components/picker/RangeThumb'

interface Props {
  min: number
  max: number
  /** The values between the ends are multiples of it. It may change under way. */
  step?: number
  /** Where the thumbs stand. They follow when the caller has others. */
  defaultLow?: number
  defaultHigh?: number
  /** Draws the labels at the two ends. */
  renderRangeLabel?: () => ReactNode
  onChange?: (low: number, high: number) => void
}

const { Frame, Fill } = makeParts(tokens => ({
  Frame: view({ flexDirection: 'row', alignItems: 'center', height: 40, marginHorizontal: 16 }),
  Fill: animatedView({
    position: 'absolute',
    left: 0,
    width: 1,
    height: 2,
    transformOrigin: 'left',
    backgroundColor: tokens['common-blue'],
  }),
}))

type Range = readonly [number, number]

const inOrder = ([a, b]: Range): Range => (a <= b ? [a, b] : [b, a])

/** Two thumbs on a track. Sliding draws nothing anew. */
export function RangeSlider({
  min,
  max,
  step = 1,
  defaultLow = min,
  defaultHigh = max,
  renderRangeLabel,
  onChange,
}: Props) {
  // The thumbs are where `range` says. They may pass each other: what lies between them counts.
  const range = useRef<Range>([defaultLow, defaultHigh])
  const [settled, settle] = useState(range.current)
  const [places] = useState(() => [new Animated.Value(0), new Animated.Value(0)] as const)
  const width = useRef(0)

  const place = (next: Range) => {
    range.current = next
    const scale = width.current / (max - min || 1)
    places.forEach((left, thumb) => {
      left.setValue((clamp(next[thumb] ?? min) - min) * scale)
    })
  }
  const clamp = (value: number) => Math.max(min, Math.min(value, max))
  const isSliding = useRef(false)
  const release = () => {
    isSliding.current = false
    place(inOrder(range.current))
    settle(range.current)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: later on the fingers move them
  useLayoutEffect(() => {
    // A caller that keeps what it is told gives it back while the finger is further on.
    if (isSliding.current) return
    place([defaultLow, defaultHigh])
    settle(range.current)
  }, [defaultLow, defaultHigh, min, max])

  const change = (thumb: number, wanted: number) => {
    isSliding.current = true
    const [low, high] = inOrder(range.current)
    const value = wanted > min && wanted < max ? clamp(Math.round(wanted / step) * step) : clamp(wanted)
    place(thumb === 0 ? [value, range.current[1]] : [range.current[0], value])
    const next = inOrder(range.current)
    if (next[0] !== low || next[1] !== high) onChange?.(...next)
  }
  const thumbs = places.map((left, thumb) => (
    <RangeThumb
      // biome-ignore lint/suspicious/noArrayIndexKey: there are always two
      key={thumb}
      label={thumb === 0 ? '最小值' : '最大值'}
      left={left}
      min={min}
      max={max}
      value={settled[thumb] ?? min}
      step={step}
      getValue={() => range.current[thumb] ?? min}
      getWidth={() => width.current}
      onMove={value => change(thumb, value)}
      onRelease={release}
    />
  ))
  return (
    <Frame
      onLayout={({ nativeEvent: { layout } }) => {
        width.current = layout.width
        place(range.current)
      }}
    >
      <RangeLabelTrack renderRangeLabel={renderRangeLabel} />
      <Fill style={{ transform: [{ translateX: places[0] }, { scaleX: Animated.subtract(places[1], places[0]) }] }} />
      {thumbs}
    </Frame>
  )
}
