import { use } from 'react'
import { TapContext } from '@/core/exposure/TapListener'

/** The press of a touchable, with word of it to the tracker around. */
export function useTrackedPress<Event>(onPress?: ((event: Event) => void) | null) {
  const tell = use(TapContext)
  if (!tell) return onPress ?? undefined
  return (event: Event) => {
    tell()
    onPress?.(event)
  }
}
