/*
 * Each press plays two animations side by side: the shared scale value goes to SCALE_VALUE and
 * back to 1, and a popup text runs down an animated value of its own. The popup joins popupTexts
 * when its animation starts and leaves when it ends, so a caller renders just those still under
 * way.
 */
import { useCallback, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { CONSTANTS, type ScoreResult } from '@/page/content/gossip/wish/blessingRules'

export interface PopupText extends Pick<ScoreResult, 'text' | 'isCritical'> {
  id: number
  isFirstClick: boolean
  /** From 1 to 0. */
  animation: Animated.Value
}

const { ANIMATION_DURATION, SCALE_DURATION, SCALE_VALUE } = CONSTANTS

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true })

/** What a tap on the blessing button sets in motion. The texts of quick taps overlap. */
export function usePressAnimations() {
  const [scaleAnim] = useState(() => new Animated.Value(1))
  const [popupTexts, setPopupTexts] = useState<readonly PopupText[]>([])
  const nextId = useRef(0)

  const playScaleAnimation = useCallback(() => {
    const steps = [SCALE_VALUE, 1].map(toValue => move(scaleAnim, toValue, SCALE_DURATION))
    Animated.sequence(steps).start()
  }, [scaleAnim])

  const createPopupAnimation = useCallback(({ text, isCritical, isFirstClick = false }: ScoreResult) => {
    // The ref counts on without a render, so two taps before the next render still get different
    // ids.
    const id = nextId.current++
    const animation = new Animated.Value(1)
    setPopupTexts(shown => [...shown, { id, text, animation, isCritical, isFirstClick }])
    // Filters the current list by id, as newer taps may have added texts meanwhile.
    move(animation, 0, ANIMATION_DURATION).start(() => setPopupTexts(shown => shown.filter(popup => popup.id !== id)))
  }, [])

  const playPressAnimation = useCallback(
    (result: ScoreResult) => {
      playScaleAnimation()
      createPopupAnimation(result)
    },
    [playScaleAnimation, createPopupAnimation],
  )
  return { scaleAnim, popupTexts, playScaleAnimation, createPopupAnimation, playPressAnimation }
}
