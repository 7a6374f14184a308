import { type Ref, useCallback, useRef } from 'react'
import { FlatList, type FlatListProps, type LayoutChangeEvent, StyleSheet } from 'react-native'
import { countFirst } from '@/components/list/countFirst'
import { RefreshTip } from '@/components/list/RefreshTip'
import { SteadyCell } from '@/components/list/SteadyCell'
import { useFarRows } from '@/components/list/useFarRows'
import { useListEnd } from '@/components/list/useListEnd'
import { useMainScrollView } from '@/components/list/useMainScrollView'
import { useMovedRows } from '@/components/list/useMovedRows'
import { useShortList } from '@/components/list/useShortList'
import { GroundContext } from '@/components/touch/Ground'

export interface KTFlatListProps<Item> extends FlatListProps<Item> {
  /** The list beneath, for scrolling. */
  listRef?: Ref<FlatList<Item>>
  ref?: Ref<FlatList<Item>>
  /** The host knows a page's main scroll view, for its own gestures. */
  isMainScrollView?: boolean
  /** Parts the lists of one page. */
  listKey?: string
  /** What a refresh has brought, shown for a moment when it ends. */
  refreshTips?: string
  /** What a row takes at least: the list then begins with no more rows than fill the screen. */
  leastHeight?: (item: Item) => number
}

/** A list that draws only what is near the screen. It needs a bounded height. */
export function KTFlatList<Item>({
  listRef,
  ref,
  isMainScrollView,
  refreshTips,
  onLayout,
  onViewableItemsChanged,
  contentContainerStyle,
  leastHeight,
  initialNumToRender: givenCount = 6,
  ...props
}: KTFlatListProps<Item>) {
  const initialNumToRender = leastHeight && props.data ? countFirst(props.data, leastHeight) : givenCount
  const list = useRef<FlatList<Item>>(null)
  const getScrollableNode = () => list.current?.getScrollableNode()
  const layOut = useMainScrollView({ isMainScrollView, getScrollableNode, onLayout })
  const height = useRef(0)
  const keepHeight = (event: LayoutChangeEvent) => {
    height.current = event.nativeEvent.layout.height
    layOut(event)
  }
  const tellSize = useShortList({ ...props, initialNumToRender }, height)

  const { watch, handlers } = useFarRows<Item>(props)
  const keep = useCallback(
    (mounted: FlatList<Item> | null) => {
      watch(mounted)
      for (const holder of [list, listRef, ref]) hand(holder, mounted)
    },
    [listRef, ref, watch],
  )

  // The platform's list refuses another handler later on.
  const latest = useRef(onViewableItemsChanged)
  latest.current = onViewableItemsChanged
  const tellViewable = useCallback<NonNullable<typeof onViewableItemsChanged>>(change => latest.current?.(change), [])

  return (
    <GroundContext value={useMovedRows(props)}>
      <FlatList
        maxToRenderPerBatch={6}
        windowSize={5}
        // One that lies in another list is scrolled by it, also while its pane is hidden.
        CellRendererComponent={props.scrollEnabled === false ? SteadyCell : undefined}
        {...props}
        {...useListEnd(props)}
        {...handlers}
        initialNumToRender={initialNumToRender}
        onContentSizeChange={tellSize}
        ref={keep}
        contentContainerStyle={props.data?.length ? contentContainerStyle : [styles.empty, contentContainerStyle]}
        onLayout={keepHeight}
        onViewableItemsChanged={onViewableItemsChanged && tellViewable}
      />
      <RefreshTip text={refreshTips} isRefreshing={Boolean(props.refreshing)} listHeight={height} />
    </GroundContext>
  )
}

const styles = StyleSheet.create({
  // What stands in the place of missing rows has the whole list to itself.
  empty: { flexGrow: 1 },
})

function hand<Value>(ref: Ref<Value> | undefined, value: Value | null) {
  if (typeof ref === 'function') ref(value)
  else if (ref) ref.current = value
}
