/*
 * Drives the size of a box and the opacity of its words through unfolding, rest and folding.
 * Nothing moves until `measure` brings a height; that starts the one effect, which chains the
 * three phases by their callbacks.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useEffectEvent } from '@/core/util/useEffectEvent'

export const unfoldedWidth = Math.floor(px2dpBy393(345))
const folded = { width: Math.floor(px2dpBy393(30)), height: 30 }
const hold = 7000

/** A box that unfolds as soon as it is measured, stays for a while and folds again. One that is interrupted tells nothing. */
export function useGuideBox({ onUnfold, onFolded }: { onUnfold: () => void; onFolded: () => void }) {
  const [height, setHeight] = useState(0)
  const [box] = useState(() => ({
    width: new Animated.Value(folded.width),
    height: new Animated.Value(folded.height),
  }))
  const [opacity] = useState(() => new Animated.Value(0))
  const tell = useEffectEvent(onUnfold)
  const end = useEffectEvent(onFolded)

  useEffect(() => {
    // Zero means not measured yet.
    if (height === 0) return
    // The native driver cannot animate width and height, so it stays off.
    const move = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
      Animated.timing(value, { toValue, duration, delay, useNativeDriver: false })
    // The size is reached after 1000, the words after 1300; the rest begins with the later one.
    const unfolding = Animated.parallel([
      move(box.width, unfoldedWidth, 500, 500),
      move(box.height, height, 500, 500),
      move(opacity, 1, 500, 800),
    ])
    const folding = Animated.parallel([
      move(box.width, folded.width, 600),
      move(box.height, folded.height, 600),
      move(opacity, 0, 600),
    ])
    let resting: ReturnType<typeof setTimeout>
    tell()
    unfolding.start(({ finished }) => {
      if (finished) resting = setTimeout(() => folding.start(({ finished }) => finished && end()), hold)
    })
    // Stopped animations report `finished` as false, so neither the timer nor `end` follows after
    // an unmount.
    return () => {
      unfolding.stop()
      clearTimeout(resting)
      folding.stop()
    }
  }, [height, box, opacity])
  /** Its first height counts: with another one it would unfold anew. */
  const measure = (height: number) => setHeight(known => known || height)
  return { box, words: { opacity }, measure }
}
