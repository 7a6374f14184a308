/*
 * Drives eight lines through `Animated` values and keeps a status that can be asked for. The lines
 * are made in an effect after the first drawing, so the list is empty until then. A play moves,
 * shrinks and fades all lines together, and its end puts them back for the next one. The status
 * lives in a ref, so a change of it draws nothing.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import type { PlayStatus } from '@/components/motion/PlayStatus'
import { calculateDiffXY } from '@/components/motion/trajectory'

/**
 * Opacity starts at 0, so a line is unseen until its first flight.
 */
const makeLine = (_: unknown, index: number) => ({
  id: `line-${index}`,
  /** In degrees. */
  rotate: 45 * index,
  translateX: new Animated.Value(0),
  translateY: new Animated.Value(0),
  scale: new Animated.Value(1),
  opacity: new Animated.Value(0),
})

type Line = ReturnType<typeof makeLine>

/** Eight lines that fly out from their middle and fade, each time `backgroundPlay` is called. */
export function useBackgroundAnimation() {
  const [lines, setLines] = useState<Line[]>([])
  const status = useRef<PlayStatus>('idle')

  useEffect(() => {
    const made = Array.from({ length: 8 }, makeLine)
    setLines(made)
    return () => {
      for (const { translateX, translateY, scale, opacity } of made) {
        for (const value of [translateX, translateY, scale, opacity]) value.stopAnimation()
      }
      setLines([])
    }
  }, [])

  const backgroundPlay = useCallback(() => {
    status.current = 'playing'
    Animated.parallel(lines.map(fly)).start(({ finished }) => {
      // A play that was cut short by a newer one touches nothing: the values and the status now
      // belong to that newer one.
      if (!finished) return
      // A timing starts from the present value, so without this the next flight would not leave
      // from the middle. Opacity is missing here because `fly` sets it.
      for (const { translateX, translateY, scale } of lines) {
        translateX.setValue(0)
        translateY.setValue(0)
        scale.setValue(1)
      }
      status.current = 'idle'
    })
  }, [lines])

  const getPlayStatus = useCallback(() => status.current, [])
  return { lines, backgroundPlay, getPlayStatus }
}

function fly({ translateX, translateY, scale, opacity }: Line, index: number) {
  // Lines leave an eighth of a turn apart: index 2 goes to (0, 30), straight down.
  const { diffX, diffY } = calculateDiffXY((index * Math.PI) / 4, 30)
  const to = (value: Animated.Value, toValue: number, timing = { duration: 900, delay: 0 }) =>
    Animated.timing(value, { toValue, ...timing, useNativeDriver: true })

  opacity.setValue(1)
  return Animated.parallel([
    to(translateX, diffX),
    to(translateY, diffY),
    to(scale, 0),
    to(opacity, 0, { duration: 700, delay: 200 }),
  ])
}
