import { use } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { GroundContext } from '@/components/touch/Ground'
import { useTrackedPress } from '@/core/exposure/useTrackedPress'

/**
 * The press of a touchable: every kind of touchable takes it from here. One that is ignored is no tap to the tracker
 * either.
 */
export function usePress<Event extends GestureResponderEvent>(onPress?: ((event: Event) => void) | null) {
  const ground = use(GroundContext)
  const press = useTrackedPress(onPress)
  if (!ground || !press) return press
  return (event: Event) => {
    if (ground.takesTap(event)) press(event)
  }
}
