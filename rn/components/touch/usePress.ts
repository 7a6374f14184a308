import { use, useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { GroundContext } from '@/components/touch/Ground'
import { useTrackedPress } from '@/core/exposure/useTrackedPress'

/**
 * The press of a touchable: every kind of touchable takes it from here. One that is ignored is no tap to the tracker
 * either, and throttles none that follows.
 */
export function usePress<Event extends GestureResponderEvent>(
  onPress?: ((event: Event) => void) | null,
  pressThrottle = 0,
) {
  const ground = use(GroundContext)
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const press = useTrackedPress(onPress)
  if (!press || !(ground || pressThrottle)) return press

  return (event: Event) => {
    if (ground && !ground.takesTap(event)) return
    const now = Date.now()
    // The clock of a phone may be set back.
    if (Math.abs(now - lastPress.current) < pressThrottle) return
    lastPress.current = now
    press(event)
  }
}
