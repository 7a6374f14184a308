/*
 * Shows a time as a share of a length and turns touches on the line into new times. The component
 * keeps no position of its own: a touch calls `onChange`, and the thumb moves once the caller
 * hands back a new `value`. Touch handlers are made once and read the newest props and the
 * measured width through refs.
 */
import { useRef, useState } from 'react'
import { PanResponder } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

interface Props {
  /** Both in seconds. */
  value: number
  maximum: number
  onChange: (value: number) => void
}

const { Touch, Track, Played, Thumb } = makeParts(() => ({
  Touch: view({ justifyContent: 'center', height: 36 }),
  Track: view({ height: 2, borderRadius: 1, backgroundColor: 'rgba(255,255,255,0.35)' }),
  Played: view({ height: 2, borderRadius: 1, backgroundColor: '#ffffff' }),
  Thumb: view({
    position: 'absolute',
    top: 11,
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
    backgroundColor: '#ffffff',
  }),
}))

/** How far a video is. A finger moves it, wherever it touches the line. */
export function PositionSlider(props: Props) {
  const { value, maximum, onChange } = props
  const latest = useRef(props)
  // Renewed at each render, because the handlers below would otherwise keep the length and
  // callback of the first one.
  latest.current = props
  // 0 until the first layout; touches before that are ignored, as they could not be turned into a
  // share.
  const width = useRef(0)

  const [{ panHandlers }] = useState(() => {
    let start = 0
    const moveTo = (x: number) => {
      const { maximum, onChange } = latest.current
      if (maximum > 0 && width.current > 0) onChange(Math.min(Math.max(x / width.current, 0), 1) * maximum)
    }
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Keeps the drag when another view, such as a scroller, asks for it midway.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        // Relative to the touched view. The track and the thumb take no touches, so that is the
        // whole line.
        start = nativeEvent.locationX
        moveTo(start)
      },
      // `dx` is the whole way since the touch began, so it is added to the start and not to the
      // last position.
      onPanResponderMove: (_event, { dx }) => moveTo(start + dx),
    })
  })

  // Holds the thumb at the end if the time runs past the length, and avoids a division by 0 where
  // no length is known.
  const part = maximum > 0 ? Math.min(value / maximum, 1) : 0
  const place = `${part * 100}%` as const
  return (
    <Touch
      {...panHandlers}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel="播放进度"
      aria-valuemin={0}
      aria-valuemax={Math.floor(maximum)}
      aria-valuenow={Math.floor(value)}
      accessibilityActions={steps}
      onAccessibilityAction={({ nativeEvent }) => {
        // Screen readers move by five seconds, within the length: from 58 of 60 to 60.
        const step = nativeEvent.actionName === 'increment' ? 5 : -5
        onChange(Math.min(Math.max(value + step, 0), maximum))
      }}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
    >
      <Track pointerEvents="none">
        <Played style={{ width: place }} />
      </Track>
      <Thumb pointerEvents="none" style={{ left: place }} />
    </Touch>
  )
}

/**
 * May stand below the component, as it is read only at render, after the module has run.
 */
const steps = [{ name: 'increment' }, { name: 'decrement' }]
