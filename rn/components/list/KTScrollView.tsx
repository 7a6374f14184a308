import { useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useMainScrollView } from '@/components/list/useMainScrollView'

interface Props extends ScrollViewProps {
  /** The host knows a page's main scroll view, for its own gestures. */
  isMainScrollView?: boolean
}

export function KTScrollView({ isMainScrollView, onLayout, ...props }: Props) {
  const scroll = useRef<ScrollView>(null)
  const getScrollableNode = () => scroll.current?.getScrollableNode()
  return (
    <ScrollView
      {...props}
      ref={scroll}
      onLayout={useMainScrollView({ isMainScrollView, getScrollableNode, onLayout })}
    />
  )
}
