import { type Ref, useCallback, useRef } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { KeltoNative } from '@/core/host/KeltoNative'
import { viewHandle } from '@/core/host/viewHandle'
import { usePageContext } from '@/core/page/PageContext'

export interface KTFlatListProps<Item> extends FlatListProps<Item> {
  /** The list beneath, for scrolling. */
  listRef?: Ref<FlatList<Item>>
  /** The host knows a page's main scroll view, for its own gestures. */
  isMainScrollView?: boolean
}

/** A list that draws only what is near the screen. It needs a bounded height. */
export function KTFlatList<Item>({ listRef, isMainScrollView, ...props }: KTFlatListProps<Item>) {
  const { react_id } = usePageContext()
  const list = useRef<FlatList<Item>>(null)

  const keep = useCallback(
    (mounted: FlatList<Item> | null) => {
      list.current = mounted
      if (typeof listRef === 'function') listRef(mounted)
      else if (listRef) listRef.current = mounted
    },
    [listRef],
  )
  const register = () => KeltoNative.main_scroll_view_tag(react_id, viewHandle(list.current?.getScrollableNode()))

  return (
    <FlatList
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      windowSize={5}
      {...props}
      ref={keep}
      onLayout={event => {
        if (isMainScrollView) register()
        props.onLayout?.(event)
      }}
    />
  )
}
