import { useLayoutEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { doubleTap } from '@/core/util/doubleTap'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Course {
  duration: number
  easing: (value: number) => number
}

interface Move {
  fade: Course
  /** How the panel moves: it comes to rest by itself, or keeps to a time. */
  spring: { tension: number; friction: number } | { speed: number; bounciness: number } | Course
}

/** How an overlay comes and goes. What is left out happens at once. */
export interface Motion {
  enter?: Move
  /** However far the animation has come, the overlay is gone after `lasts` milliseconds. */
  leave?: Move & { lasts: number }
}

export const risingSheet: Motion = {
  enter: { fade: { duration: 300, easing: Easing.in(Easing.ease) }, spring: { tension: 50, friction: 8 } },
  leave: { fade: { duration: 100, easing: Easing.linear }, spring: { tension: 50, friction: 7 }, lasts: 200 },
}

/**
 * Keeps an overlay drawn while it is on its way out, and moves two values between 0, hidden, and 1, shown. Whatever is
 * under way stops when the caller thinks otherwise.
 */
export function useReveal(visible: boolean, { enter, leave }: Motion, onGone?: () => void) {
  const [isVisible, setVisible] = useState(visible)
  if (visible && !isVisible) setVisible(true)
  const [{ wasOpen, openings }, note] = useState({ wasOpen: visible, openings: 0 })
  if (visible !== wasOpen) note({ wasOpen: visible, openings: openings + Number(visible) })
  const [settled, setSettled] = useState<number>()
  const [{ rest, ...values }] = useState(() => ({
    rest: new Animated.Value(0),
    backdrop: new Animated.Value(0),
    position: new Animated.Value(0),
  }))

  const begin = useEffectEvent(() => {
    const { backdrop, position } = values
    const set = (value: number) => {
      backdrop.setValue(value)
      position.setValue(value)
    }
    // A value drops what moves it when it is given another move, and when nothing is drawn by it any more.
    const move = ({ fade, spring }: Move, toValue: number) =>
      Animated.parallel([
        Animated.timing(backdrop, { ...fade, toValue, useNativeDriver: true }),
        'duration' in spring
          ? Animated.timing(position, { ...spring, toValue, useNativeDriver: true })
          : Animated.spring(position, { ...spring, toValue, useNativeDriver: true }),
      ]).start()
    const end = () => {
      setVisible(false)
      onGone?.()
    }

    if (visible) {
      set(enter ? 0 : 1)
      if (enter) move(enter, 1)
      rest.setValue(0)
      const pause = Animated.timing(rest, { toValue: 1, duration: doubleTap, useNativeDriver: true })
      pause.start(({ finished }) => finished && setSettled(openings))
      return () => pause.stop()
    }
    if (leave) {
      move(leave, 0)
      const timer = setTimeout(end, leave.lasts)
      return () => clearTimeout(timer)
    }
    end()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of either begins anew
  useLayoutEffect(() => (isVisible ? begin() : undefined), [visible, isVisible])

  // A second tap in haste was meant neither for what has just come nor for what is on its way out.
  const takesTaps = visible && settled === openings
  return { isVisible, openings, takesTaps, ...values }
}
