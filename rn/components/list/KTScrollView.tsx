/*
 * Wraps the platform's `ScrollView` so that its layout handler passes through `useMainScrollView`,
 * which gets a function to look up the scrollable node when needed.
 */
import { type RefObject, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useMainScrollView } from '@/components/list/useMainScrollView'

interface Props extends ScrollViewProps {
  ref?: RefObject<ScrollView | null>
  /** The host knows a page's main scroll view, for its own gestures. */
  isMainScrollView?: boolean
}

export function KTScrollView({ ref, isMainScrollView, onLayout, ...props }: Props) {
  const own = useRef<ScrollView>(null)
  // A caller's ref takes the place of the own one, so both sides share one object. It must be an
  // object ref, as `current` is read from it.
  const scroll = ref ?? own
  const getScrollableNode = () => scroll.current?.getScrollableNode()
  return (
    <ScrollView
      {...props}
      ref={scroll}
      onLayout={useMainScrollView({ isMainScrollView, getScrollableNode, onLayout })}
    />
  )
}
