/*
 * Draws one round grip and turns drags or screen reader actions into wanted values for its parent.
 * It neither clamps nor rounds them and does not move itself: the parent answers onMove by setting
 * left. A move is followed by onRelease, where the parent can settle the value that screen readers
 * are told.
 */
import { useRef, useState } from 'react'
import { type Animated, PanResponder } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, view } from '@/components/parts/Part'

interface Props {
  label: string
  left: Animated.Value
  min: number
  max: number
  /** For screen readers, which also change it by steps. */
  value: number
  step: number
  getValue: () => number
  /** Of the track. */
  getWidth: () => number
  onMove: (value: number) => void
  onRelease: () => void
}

const { Grip, Circle } = makeParts(tokens => ({
  Grip: animatedView({
    position: 'absolute',
    left: -20,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
  }),
  Circle: view({
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: tokens['common-blue'],
    backgroundColor: tokens['bg-card'],
  }),
}))

const actions = [{ name: 'increment' }, { name: 'decrement' }]

export function RangeThumb(props: Props) {
  // The pan handlers below are made once, so they read the props through this ref; otherwise they
  // would keep the callbacks and limits of the first render.
  const latest = useRef(props)
  latest.current = props
  const { label, left, min, max, value, step, getValue, onMove, onRelease } = props

  const [{ panHandlers }] = useState(() => {
    let start = 0
    const release = () => latest.current.onRelease()
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The list around it may not take the finger over.
      onPanResponderTerminationRequest: () => false,
      // dx counts from the touch, not from the last move, so the value at the touch is kept as the
      // base.
      onPanResponderGrant: () => {
        start = latest.current.getValue()
      },
      onPanResponderMove: (_event, { dx }) => {
        const { min, max, getWidth, onMove } = latest.current
        // With limits 0 to 100 on a track 200 wide, a dx of 50 adds 25 to start. A width of 0, as
        // before layout, is replaced by 1 to avoid dividing by zero.
        onMove(start + (dx / (getWidth() || 1)) * (max - min))
      },
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    })
  })
  return (
    <Grip
      {...panHandlers}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) => {
        // An action is a whole gesture: it moves one step from the current value and releases at
        // once.
        onMove(getValue() + (nativeEvent.actionName === 'increment' ? step : -step))
        onRelease()
      }}
      style={{ transform: [{ translateX: left }] }}
    >
      <Circle />
    </Grip>
  )
}
