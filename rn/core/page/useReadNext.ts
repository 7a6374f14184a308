import { useEffect, useRef } from 'react'
import { AccessibilityInfo, type View } from 'react-native'

/**
 * For what takes the place of a pressed button, or comes because of it: a screen reader says it and goes on from there,
 * in place of the top of the page. Answers the reference of that view. What comes several times is told by a new value each.
 */
export function useReadNext(hasCome: unknown) {
  const view = useRef<View>(null)
  useEffect(() => {
    if (hasCome && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus')
  }, [hasCome])
  return view
}
