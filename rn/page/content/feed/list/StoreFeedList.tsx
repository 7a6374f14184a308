/*
 * Connects a store of entries to `PullRefreshList`: what the store holds decides what is drawn,
 * and pulls and the end of the list go back to its `pages`. Each row is a `StoreRow` whose cell
 * ref comes from `useViewedCells`, through which cards learn that they are shown or hidden. A
 * parent can force a refresh through the ref, which takes the way of a pull while the list is
 * mounted and asks the store directly while it isn't. Settings come in several layers, so the
 * order in which they are spread matters.
 */
import { observer } from 'mobx-react-lite'
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useRef,
} from 'react'
import type { FlatList, FlatListProps, LayoutChangeEvent, ListRenderItemInfo, StyleProp, ViewStyle } from 'react-native'
import { PullRefreshList, type PullRefreshListHandle } from '@/components/list/PullRefreshList'
import type { LoadMoreState } from '@/components/list/useLoadMore'
import type { PullRefresh } from '@/components/list/usePullRefresh'
import { err_to_msg } from '@/core/request/RequestError'
import { makeStyles } from '@/core/theme/makeStyles'
import type { CardPages } from '@/page/content/feed/list/CardPages'
import { FeedListActionTopTab } from '@/page/content/feed/list/feedListActions'
import { hasAdCard } from '@/page/content/feed/list/isAdVideo'
import { entryKey, type ListEntry } from '@/page/content/feed/list/ListEntry'
import { CardSeparator, StoreRow, type StoreRowProps } from '@/page/content/feed/list/StoreRow'
import { useViewedCells, viewabilityConfig } from '@/page/content/feed/list/useViewedCells'
import { useWhenInFront } from '@/page/content/feed/list/useWhenInFront'
import { useShareAnswers } from '@/page/content/feed/useShareAnswers'
import { useVerificationPrompt } from '@/page/content/feed/useVerificationPrompt'
import type { CardHandle } from '@/page/post/FeedCard'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** A `FeedListStore`, or another one that offers the same. */
export interface StoreOfList<Entry extends ListEntry> {
  feeds: readonly Entry[]
  /** What is drawn in the place of `feeds`, where the store has it. */
  mergedFeeds?: readonly Entry[]
  uniqFeed?: readonly Entry[]
  enable_load_more: boolean
  enable_pull_refresh: boolean
  /**
   * Looked at only when there are no entries, to tell a finished load from one that is still to
   * come.
   */
  loading_status: string
  request_extra?: { background_color?: unknown }
  getData(action: string): unknown
  pages: Pick<CardPages<FeedEnvelope>, 'refresh' | 'loadMore'>
}

export interface StoreFeedListHandle<Entry> {
  /** Loads the list anew, for a reason that the caller knows, and shows it from its top. */
  onForceRefresh: (reason?: string) => void
  /** The same, for callers who hand over the list that they scroll. */
  forcePullRefresh: (scrollView?: unknown, reason?: string) => void
  getFlatListRef: () => FlatList<Entry> | null
  /**
   * Null while there are no entries, as is the result of `getFlatListRef`, because no list is
   * mounted then.
   */
  readonly scrollView: PullRefreshListHandle<Entry> | null
}

type ListSettings<Entry> = Partial<FlatListProps<Entry>> & { scene?: string }

/**
 * The scroll, header and footer props aren't taken by name in `List`. They fall into `others` and
 * form the lowest layer of settings.
 */
export interface StoreFeedListProps<Entry extends ListEntry>
  extends Pick<StoreRowProps<Entry>, 'renderItem' | 'itemProps' | 'isInUnwillAb'>,
    Pick<
      FlatListProps<Entry>,
      | 'bounces'
      | 'ListHeaderComponent'
      | 'ListFooterComponent'
      | 'scrollEventThrottle'
      | 'onScroll'
      | 'onScrollBeginDrag'
      | 'onViewableItemsChanged'
    > {
  ref?: Ref<StoreFeedListHandle<Entry>>
  dataStore: StoreOfList<Entry>
  ItemSeparatorComponent?: ComponentType<{ leadingItem?: Entry }> | null
  /** Stands in the place of the list when nothing is in it. */
  listEmptyView?: () => ReactNode
  /** Hears the reason of each refresh, before it. */
  onPullRefreshData?: (action: string) => void
  /** The end of the list may ask again as soon as a page is here. */
  loadMoreNoTimeout?: boolean
  showEmptyMore?: boolean
  /** Names the list with `scene`. */
  listProps?: ListSettings<Entry>
  /** Over all other settings of the list. */
  flatListProps?: ListSettings<Entry>
  onLayout?: (event: LayoutChangeEvent) => void
  style?: StyleProp<ViewStyle>
}

const useStyles = makeStyles(tokens => ({ ground: { backgroundColor: tokens['bg-card'] } }))

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

function List<Entry extends ListEntry>({
  ref,
  dataStore,
  renderItem,
  itemProps,
  isInUnwillAb,
  ItemSeparatorComponent = CardSeparator,
  listEmptyView,
  onPullRefreshData,
  loadMoreNoTimeout,
  showEmptyMore,
  listProps,
  flatListProps,
  onLayout,
  style,
  ...others
}: StoreFeedListProps<Entry>): ReactElement | null {
  const styles = useStyles()
  const list = useRef<PullRefreshListHandle<Entry>>(null)
  const whenInFront = useWhenInFront()
  useShareAnswers()
  useVerificationPrompt()
  // Later layers win: `bounces` in `flatListProps` beats the one in `listProps`, which beats the
  // direct prop. The callers' view handlers are in here too, and are passed on as `handlers`
  // because `viewProps` is spread over the list near the end.
  const settings = { ...others, ...listProps, ...flatListProps }
  const scene = (itemProps as ListSettings<Entry> | undefined)?.scene ?? settings.scene

  const { refOf, listProps: viewProps } = useViewedCells<Entry, CardHandle>({
    onShow: (_entry, _index, cell) => cell?.onWillShowCard?.(),
    // The cell may be gone or lack these methods, hence the optional calls. Its video is paused
    // before the card hears that it is hidden.
    onHide(_entry, _index, cell) {
      cell?.pauseVideo?.()
      cell?.onDidHideCard?.()
    },
    // Looks the cell up at each call, since a card can get or give up its video after the row came
    // into view.
    videoOf: (entry, getCell) => ({ getVideo: () => getCell()?.getVideoRef?.(), isAd: hasAdCard(entry.data) }),
    handlers: settings,
  })

  const refresh: PullRefresh = async (action, done) => {
    onPullRefreshData?.(action)
    done({ refreshTip: await dataStore.pages.refresh(action) })
  }
  // The end is reached again while a page settles. That counts, a moment later.
  const settled = useRef<Promise<unknown>>(undefined)
  // A page that arrives at 0 ms holds the next request back until 500 ms: a call at 200 ms waits
  // 300 ms more, one at 600 ms asks without delay. `done` also comes after the pause, so only then
  // does the list learn that the load is over.
  const loadMore = async (done: (result?: LoadMoreState) => void) => {
    try {
      await settled.current
      await dataStore.pages.loadMore()
      // Stored before it is awaited, so another call during the pause finds it and waits as well.
      // With `loadMoreNoTimeout` it is undefined and holds nothing up.
      settled.current = loadMoreNoTimeout ? undefined : pause(500)
      await settled.current
      done({ load_more_status: 'idle' })
    } catch (error) {
      // A failure starts no new pause, so a retry can ask without waiting.
      done({ load_more_status: 'error', error_msg: err_to_msg(error, '加载失败') })
    }
  }

  const onForceRefresh = (reason = FeedListActionTopTab) => {
    if (list.current) list.current.onForceRefresh(reason)
    // An empty list is not drawn, and cannot be pulled.
    else dataStore.getData(reason)
  }
  // Has no dependency list, so the handle is renewed with each render and its functions use the
  // current `dataStore`.
  useImperativeHandle(ref, () => ({
    onForceRefresh,
    // The scroll view that is handed over is ignored in favour of the list's own ref. A missing
    // reason arrives as undefined and becomes `top_tab` by the default.
    forcePullRefresh: (_scrollView, reason) => onForceRefresh(reason),
    getFlatListRef: () => list.current?.getFlatListRef() ?? null,
    // A getter reads the ref when it is used; a plain field would keep what was there when the
    // handle was made.
    get scrollView() {
      return list.current
    },
  }))

  // Keeps its identity while the dependencies do, so a new status needn't make the list draw its
  // rows anew. A `renderItem` or `itemProps` made inline by the caller changes with each render
  // and undoes that.
  const drawRow = useCallback(
    ({ item, index }: ListRenderItemInfo<Entry>) => (
      <StoreRow
        entry={item}
        index={index}
        itemKey={entryKey(item)}
        cellRef={refOf(entryKey(item))}
        scene={scene}
        isInUnwillAb={isInUnwillAb}
        itemProps={itemProps}
        renderItem={renderItem}
      />
    ),
    [refOf, scene, isInUnwillAb, itemProps, renderItem],
  )

  const { enable_load_more, enable_pull_refresh, loading_status, request_extra } = dataStore
  // `??` skips a list that is missing, not one that is empty: with `mergedFeeds` as `[]` nothing
  // is drawn, even if `feeds` has entries.
  const entries = dataStore.mergedFeeds ?? dataStore.uniqFeed ?? dataStore.feeds
  // This return has to stay below the hooks, which React needs in the same order in each render.
  if (entries.length === 0) {
    const isLoaded = loading_status === 'empty' || loading_status === 'success'
    return <>{isLoaded ? listEmptyView?.() : null}</>
  }

  // Typed as unknown, so it is used only if it is a string. It goes over the theme's colour and
  // under `style`.
  const background = request_extra?.background_color
  // Callers can replace the defaults that stand above `settings`. What follows, such as `data` and
  // `renderItem`, yields only to `flatListProps`, which is spread a second time for this.
  // `viewProps` comes after both, or a caller's handler would cut off the tracking of cells.
  return (
    <PullRefreshList
      viewabilityConfig={viewabilityConfig}
      onEndReachedThreshold={1}
      nestedScrollEnabled
      automaticallyAdjustContentInsets
      contentInsetAdjustmentBehavior="automatic"
      {...settings}
      ref={list}
      style={[styles.ground, typeof background === 'string' && { backgroundColor: background }, style]}
      data={entries}
      keyExtractor={entryKey}
      renderItem={drawRow}
      ItemSeparatorComponent={ItemSeparatorComponent}
      canPullRefresh={enable_pull_refresh}
      onPullRefreshData={refresh}
      canLoadMore={enable_load_more}
      onLoadMoreData={done => whenInFront(() => loadMore(done))}
      showEmptyMore={Boolean(showEmptyMore)}
      {...flatListProps}
      {...viewProps}
      onLayout={onLayout}
    />
  )
}

/** Draws a list of stores, pulls it down and asks it for more. */
export const StoreFeedList = observer(List) as typeof List
