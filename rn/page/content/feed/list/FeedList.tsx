import type { ViewToken } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FeedHomeSkeleton } from '@/components/skeleton/FeedHomeSkeleton'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { ExtraFeedInfo, FeedCardMap } from '@/page/content/feed/cards/frame/FeedCard'
import { FeedCell } from '@/page/content/feed/cards/host/FeedCell'
import { cardOf, useDrawn } from '@/page/content/feed/list/useDrawn'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { getItemKey } from '@/page/content/feed/model/getItemKey'

interface Props extends Partial<KTFlatListProps<FeedItem>> {
  data: readonly FeedItem[]
  feedCardMap: FeedCardMap
  extraFeedInfo?: ExtraFeedInfo
  /** The state of the first page. */
  loaderStatus?: LoadStatus
  loaderErrorMsg?: string
  retryOnInitError?: () => void
  emptyText?: string
  loadMoreStatus?: LoadStatus
  footerText?: string
  /** The list stands inside another's exposure container. */
  disablePingContext?: boolean
}

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

/** Draws feed items, each by the card of its style, and sends each item's show record once. */
export function FeedList({
  data,
  feedCardMap,
  extraFeedInfo,
  loaderStatus = 'success',
  loaderErrorMsg = '',
  retryOnInitError,
  emptyText,
  loadMoreStatus = 'success',
  footerText = '暂无更多内容，稍后再来吧',
  disablePingContext,
  ...listProps
}: Props) {
  const drawn = useDrawn(data, feedCardMap, loadMoreStatus, listProps.onEndReached)
  const sendShowRecords = ({ changed }: { changed: ViewToken<FeedItem>[] }) => {
    for (const { item, index, isViewable } of changed) {
      const card = cardOf(feedCardMap, item)
      if (!isViewable || item.exposed || !card?.pingFeedShow) continue
      item.exposed = true
      card.pingFeedShow(item, index ?? -1, extraFeedInfo)
    }
  }

  const list = (
    <KTFlatList
      onEndReachedThreshold={1}
      keyExtractor={item => item.uuid ?? getItemKey(item)}
      renderItem={({ item, index }) => (
        <FeedCell feedCardMap={feedCardMap} feedData={item} index={index} extraFeedInfo={extraFeedInfo} />
      )}
      ListEmptyComponent={
        <BlockLoader
          status={statusOfNone(loaderStatus, loadMoreStatus)}
          CustomLoadingView={<FeedHomeSkeleton />}
          loaderErrorTitle={loaderErrorMsg}
          onErrorClick={retryOnInitError}
          emptyText={emptyText}
        />
      }
      ListFooterComponent={
        drawn.length > 0 ? (
          <FooterLoader
            status={loadMoreStatus}
            footerText={footerText}
            onErrorClick={() => listProps.onEndReached?.({ distanceFromEnd: 0 })}
          />
        ) : null
      }
      {...listProps}
      data={drawn}
      onViewableItemsChanged={change => {
        sendShowRecords(change)
        listProps.onViewableItemsChanged?.(change)
      }}
    />
  )
  return (
    <Frame>{disablePingContext ? list : <ExposureContainer exposureMode="scrollView">{list}</ExposureContainer>}</Frame>
  )
}

/** While nothing is listed, the next page may still bring something. */
const statusOfNone = (first: LoadStatus, next: LoadStatus) => {
  if (first !== 'success') return first
  return next === 'loading' ? 'loading' : 'empty'
}
