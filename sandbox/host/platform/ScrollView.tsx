/*
 * Adds the begin and end of a drag to the browser's scroll view, by putting together touches and
 * scroll events. A drag is a scroll that happens while a finger is down.
 */
import { type ComponentProps, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { ScrollView as WebScrollView } from 'react-native-web'

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** The browser's own never tells that a finger drags it. */
export function ScrollView(props: ComponentProps<typeof WebScrollView>) {
  const { onScrollBeginDrag, onScrollEndDrag, onScroll, onTouchStart, onTouchEnd, ...view } = props
  const isTouched = useRef(false)
  const lastDrag = useRef<ScrollEvent>(null)
  // Nobody listens for drags, so the props pass through untouched. The hooks stand above this, as
  // their order must not change.
  if (!onScrollBeginDrag && !onScrollEndDrag) return <WebScrollView {...props} />

  const scroll = (event: ScrollEvent) => {
    if (isTouched.current) {
      // Only the first scroll of a touch begins the drag.
      if (!lastDrag.current) onScrollBeginDrag?.(event)
      lastDrag.current = event
    }
    onScroll?.(event)
  }
  const letGo = () => {
    isTouched.current = false
    // A touch that scrolled nothing ends no drag. The end carries the last scroll event, having
    // none of its own.
    if (lastDrag.current) onScrollEndDrag?.(lastDrag.current)
    lastDrag.current = null
  }
  return (
    <WebScrollView
      scrollEventThrottle={16}
      {...view}
      onScroll={scroll}
      onTouchStart={event => {
        isTouched.current = true
        onTouchStart?.(event)
      }}
      onTouchEnd={event => {
        letGo()
        onTouchEnd?.(event)
      }}
      onTouchCancel={letGo}
    />
  )
}
