/*
 * Shows a ColumnsStore as a list of just two items, each a whole column, with loaders for the
 * empty list and for its end. Scrolling feeds NearScreen, by which cells decide whether to draw
 * their cards, and reaching the end asks the store for more. A card that comes into view is
 * reported to the videos and, unless it is an ad, to the show records. The first load is not
 * started here, except as a retry after an error.
 */
import { observer } from 'mobx-react-lite'
import { type Ref, useCallback, useState } from 'react'
import type { FlatList, ListRenderItemInfo } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { usePageContext } from '@/core/page/PageContext'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import { recordFirstShow } from '@/page/content/feed/cards/host/recordFirstShow'
import { aboveTabs } from '@/page/content/feed/pages/subtab/aboveTabs'
import type { ColumnsStore } from '@/page/content/feed/pages/waterfall/ColumnsStore'
import { ColumnView } from '@/page/content/feed/pages/waterfall/ColumnView'
import { columnsStyle } from '@/page/content/feed/pages/waterfall/columnSizes'
import { type ColumnInfo, GossipWaterfallCard } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'
import { NearScreen } from '@/page/content/feed/pages/waterfall/NearScreen'
import type { Column, ColumnEntry } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { useColumnVideos } from '@/page/content/feed/pages/waterfall/useColumnVideos'
import { useVerificationPrompt } from '@/page/content/feed/useVerificationPrompt'
import type { ExtraFeedInfo, FeedCard } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  listStore: ColumnsStore
  /** Its `tab` names the list. */
  extraFeedInfo: ExtraFeedInfo
  isMainScrollView?: boolean
  listRef?: Ref<FlatList<Column>>
}

const { End } = makeParts(tokens => ({ End: text({ fontSize: 14, color: tokens['common-tertiary'] }) }))

const sides = ['left', 'right']
/**
 * Keys by side keep both columns mounted when a refresh replaces their data.
 */
const keyOf = (_column: Column, index: number) => sides[index] as string
/**
 * Two empty columns would still be two items to the list, and ListEmptyComponent would not appear.
 * This stands in for them while the store is bare.
 */
const none: readonly Column[] = []
/** The first pages had nothing to show, and a later one may. */
const statusOfNone = { success: 'empty', empty: 'empty', loading: 'loading', error: 'error' } as const
const fill = { flex: 1 }
const belowTop = { paddingTop: 12 }
/**
 * The cast lets recordFirstShow take a card with narrower props. It is passed for anonymous posts
 * only.
 */
const card = GossipWaterfallCard as unknown as FeedCard

/** A feed in two columns. Its page loads the first cards. */
export const WaterfallFeedList = observer(function WaterfallFeedList(props: Props) {
  const { listStore, isMainScrollView, listRef } = props
  const { waterfallList, isBare, page, cardWidth, loaderStatus, loadMoreStatus } = listStore
  // Once the first page has been answered, an empty list follows loadMoreStatus, and a tap on an
  // error asks for the next page. Before that it follows loaderStatus, and the tap starts again
  // with initData.
  const isFirstHere = loaderStatus === 'success' || loaderStatus === 'empty'
  const context = usePageContext()
  // A caller may build this object anew on each render. Keeping the old one while its content is
  // equal keeps drawColumn, and with it the memoized columns, unchanged.
  const extraFeedInfo = useDeepCompareMemo(() => props.extraFeedInfo, props.extraFeedInfo)
  // One instance for the life of the list: the cells hold on to it, so a new one would leave them
  // watching the wrong scroll position.
  const [near] = useState(() => new NearScreen())
  const { videos, listProps } = useColumnVideos()
  useVerificationPrompt()

  // Whatever show uses must be among the dependencies, or cards would be recorded with an old
  // context or tab.
  const drawColumn = useCallback(
    ({ item, index }: ListRenderItemInfo<Column>) => {
      const show = (entry: ColumnEntry, position: number, info: ColumnInfo) => {
        // Ads are reported to the videos as well; only the show record below leaves them out.
        videos.show(entry)
        if (!entry.is_ai_ad)
          recordFirstShow({ context, feed: entry as FeedItem, position, extraFeedInfo: info, renderer: card })
      }
      return (
        <ColumnView
          column={item}
          listIndex={index}
          extraFeedInfo={extraFeedInfo}
          contentWidth={cardWidth}
          near={near}
          onShow={show}
          onHide={videos.hide}
        />
      )
    },
    [context, extraFeedInfo, cardWidth, near, videos],
  )

  return (
    <ExposureContainer exposureMode="scrollView">
      <KTFlatList
        {...listProps}
        listRef={listRef}
        isMainScrollView={isMainScrollView}
        data={isBare ? none : waterfallList}
        numColumns={2}
        columnWrapperStyle={columnsStyle}
        keyExtractor={keyOf}
        renderItem={drawColumn}
        onScroll={near.onScroll}
        onEndReached={listStore.loadMoreData}
        onEndReachedThreshold={page === 0 ? 0.1 : 1}
        ListEmptyComponent={
          <BlockLoader
            status={isFirstHere ? statusOfNone[loadMoreStatus] : loaderStatus}
            loaderErrorTitle={listStore.loaderErrorMsg}
            emptyText="没有数据"
            onErrorClick={isFirstHere ? listStore.loadMoreData : () => listStore.initData('first_load')}
          />
        }
        ListFooterComponent={
          isBare ? null : (
            <FooterLoader
              status={loadMoreStatus}
              footerText={<End>暂无更多内容，稍后再来吧</End>}
              onErrorClick={listStore.loadMoreData}
              wrapperStyle={aboveTabs}
            />
          )
        }
        style={fill}
        contentContainerStyle={belowTop}
      />
    </ExposureContainer>
  )
})
