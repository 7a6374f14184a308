/*
 * Draws rows by cloning the caller's element for each item, between a header that can count new
 * items and a footer chosen by `showFoot`. The caller owns the paging state: the list only calls
 * `loadMore` and waits for new props. A ref lets one request through per change of the content's
 * size, so repeated end events don't ask for the same page again. Without rows, a plain empty view
 * takes the place of the whole list.
 */
import { Children, cloneElement, type ReactElement, useCallback, useRef } from 'react'
import { type ListRenderItemInfo, RefreshControl } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { Spin } from '@/components/loader/Spin'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getBottomHeight } from '@/core/util/scroll'

interface RowProps<Item> {
  /**
   * Both are optional because the caller writes the element without them; `cloneElement` fills
   * them in.
   */
  contact?: Item
  index?: number
}

interface Props<Item> {
  dataList?: readonly Item[]
  /** Of one row: each is handed the item as `contact`, and its `index`. */
  children: ReactElement<RowProps<Item>> | ReactElement<RowProps<Item>>[]
  ListHeaderComponent?: ReactElement
  /**
   * `newDataTip` follows the number directly: an `unread_count` of 2 gives "2条新数据".
   */
  emptyObj?: { emptyTitle?: string; emptyDescribe?: string; newDataTip?: string }
  /** How many items are new. */
  unread_count?: number
  /** With more than none, the last row is followed by `limitFooterComponent`: the rest is for others to see. */
  limitLength?: number
  /**
   * Replaces the usual footer only once `showFoot` is 2, so while pages may still follow, the
   * spinner or the retry stands there.
   */
  limitFooterComponent?: ReactElement
  /**
   * Shows the refresh spinner at the top. The control is disabled, so a pull starts nothing.
   */
  isLoadMore?: boolean
  /** 1: more may follow, 2: the end is reached, 3: the next page has failed. */
  showFoot?: number
  /**
   * Called at the end of the list and by a press on the failure text. That press passes by the
   * once-per-size check, so it works even when the size has not changed.
   */
  loadMore: () => void
}

const { Tip, Empty, EmptyTitle, EmptyNote, Limit, Foot, End, Retry, Failure } = makeParts((tokens, isDark) => ({
  Tip: text({ paddingTop: 24, textAlign: 'center', fontSize: 12, color: tokens['common-blue'] }),
  Empty: view({ alignItems: 'center', justifyContent: 'center', marginTop: '40%' }),
  EmptyTitle: text({
    paddingBottom: 20,
    fontSize: 17,
    lineHeight: 20,
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  EmptyNote: text({ paddingTop: 12, fontSize: 13, color: '#999999' }),
  Limit: view({ paddingBottom: getBottomHeight() + 10 }),
  Foot: view({ marginTop: 30, paddingBottom: getBottomHeight() + 10 }),
  End: text({ width: '100%', textAlign: 'center', color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
  Retry: touchable({ width: '100%', alignItems: 'center' }),
  Failure: text({ color: tokens['common-link'] }),
}))

const listStyle = { marginBottom: 60 }
/**
 * Rows are keyed by position, so the items need no id. When items are put in front, the state
 * inside a row stays with its place and does not move with its item.
 */
const keyOf = (_: unknown, index: number) => String(index)

/** For callers who name it: a list of people with its news on top. `PagedFlatList` is the usual one. */
export function RefreshableList<Item>({
  dataList = [],
  children,
  ListHeaderComponent,
  emptyObj: { emptyTitle = '暂无数据', emptyDescribe, newDataTip = '条新数据' } = {},
  unread_count = 0,
  limitLength = 0,
  limitFooterComponent,
  isLoadMore = false,
  showFoot,
  loadMore,
}: Props<Item>) {
  // A ref and not state: it changes within list events and must not cause a render. It starts as
  // false, so an end event before the first measured size is ignored.
  const canLoadMore = useRef(false)
  // Keeps its identity as long as `children` does. A caller that creates the element anew in each
  // render gets a new function each time.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<Item>) => (
      <>{Children.map(children, child => cloneElement(child, { contact: item, index }))}</>
    ),
    [children],
  )

  // Stands after the hooks, which have to run in the same order in every render. The tip and the
  // footer are left out here, but the caller's header stays.
  if (dataList.length === 0) {
    return (
      <>
        {ListHeaderComponent}
        <Empty>
          <EmptyTitle>{emptyTitle}</EmptyTitle>
          {emptyDescribe ? <EmptyNote>{emptyDescribe}</EmptyNote> : null}
        </Empty>
      </>
    )
  }
  return (
    <KTFlatList
      data={dataList}
      keyExtractor={keyOf}
      renderItem={renderItem}
      style={listStyle}
      refreshControl={<RefreshControl enabled={false} refreshing={isLoadMore} />}
      onEndReachedThreshold={0.3}
      onContentSizeChange={() => {
        canLoadMore.current = true
      }}
      onEndReached={() => {
        if (!canLoadMore.current || showFoot !== 1) return
        // Taken back before the call, so a further end event finds it false, even one that comes
        // while `loadMore` runs.
        canLoadMore.current = false
        loadMore()
      }}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {unread_count > 0 ? <Tip>{`${unread_count}${newDataTip}`}</Tip> : null}
        </>
      }
      ListFooterComponent={
        limitLength > 0 && limitFooterComponent && showFoot === 2 ? (
          <Limit>{limitFooterComponent}</Limit>
        ) : (
          <Foot>
            {showFoot === 1 && <Spin />}
            {showFoot === 2 && <End>已经到底了</End>}
            {showFoot === 3 && (
              <Retry hitSlop={12} onPress={loadMore}>
                <Failure>加载失败，点击重新加载</Failure>
              </Retry>
            )}
          </Foot>
        )
      }
    />
  )
}
