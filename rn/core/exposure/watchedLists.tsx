import { cloneElement, type ReactElement, use, useMemo, useRef, useState } from 'react'
import { Animated, type FlatListProps } from 'react-native'
import { InviewListHeaderComponentContext } from '@/core/exposure/intersections'
import type { ScrollViewContainer } from '@/core/exposure/ScrollViewContainer'
import type { VirtualListContainer } from '@/core/exposure/VirtualListContainer'

/** A list, or something that hands on to its list what it is given. */
export type ListElement = ReactElement<Partial<FlatListProps<unknown>>>

interface Props<Container> {
  container: Container
  list: ListElement
}

/** Both handlers in one. The platform's own way, which also takes events that drive an animation. */
function both<Handler>(own: Handler | null | undefined, ours: Handler) {
  const { forkEvent } = Animated as unknown as {
    forkEvent: (own: Handler | null | undefined, ours: Handler) => Handler
  }
  return forkEvent(own, ours)
}

export function WatchedScrollView({ container, list }: Props<ScrollViewContainer>) {
  const { onScroll, onLayout, onContentSizeChange, scrollEventThrottle = 16 } = list.props
  return cloneElement(list, {
    scrollEventThrottle,
    // An animated event keeps whom it was given.
    onScroll: useMemo(() => both(onScroll, container.onScroll), [onScroll, container]),
    onLayout: both(onLayout, container.onLayoutChange),
    onContentSizeChange: both(onContentSizeChange, container.onLayoutChange),
  })
}

export function WatchedVirtualList({ container, list }: Props<VirtualListContainer>) {
  container.listHeaderComponentInviewKey = use(InviewListHeaderComponentContext).listInviewKey

  const latest = useRef(list.props.onViewableItemsChanged)
  latest.current = list.props.onViewableItemsChanged
  // The list refuses another handler later on.
  const [onViewableItemsChanged] = useState((): FlatListProps<unknown>['onViewableItemsChanged'] => change => {
    latest.current?.(change)
    container.onViewableItemsChanged(change)
  })
  return <WatchedScrollView container={container.measured} list={cloneElement(list, { onViewableItemsChanged })} />
}
