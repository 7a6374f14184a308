import { useCallback, useRef } from 'react'
import type { ViewToken } from 'react-native'
import { KTFlatList, type KTFlatListProps } from '@/components/list/KTFlatList'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FeedHomeSkeleton } from '@/components/skeleton/FeedHomeSkeleton'
import type { ExtraFeedInfo } from '@/page/content/feed/cards/FeedCard'
import type { FeedCardMap } from '@/page/content/feed/cards/MainFeedCardMap'
import type { LoadStatus } from '@/page/content/feed/list/FeedListBase'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { getCardType } from '@/page/content/feed/model/getCardType'

interface Props extends Partial<KTFlatListProps<FeedItem>> {
  data: readonly FeedItem[]
  feedCardMap: FeedCardMap
  extraFeedInfo?: ExtraFeedInfo
  loaderStatus?: LoadStatus
  loaderErrorMsg?: string
  retryOnInitError?: () => void
  loadMoreStatus?: LoadStatus
  footerText?: string
}

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

const keyOf = (item: FeedItem) => item.uuid ?? String(item.id)

/** Draws feed items, each by the card of its style, and sends each item's show record once. */
export function FeedList({
  data,
  feedCardMap,
  extraFeedInfo,
  loaderStatus = 'success',
  loaderErrorMsg = '',
  retryOnInitError,
  loadMoreStatus = 'success',
  footerText = '暂无更多内容，稍后再来吧',
  ...listProps
}: Props) {
  const cardOf = (item: FeedItem) => feedCardMap[getCardType(item) ?? 'style1']

  const showCards = ({ changed }: { changed: ViewToken<FeedItem>[] }) => {
    for (const { item, index, isViewable } of changed) {
      const card = cardOf(item)
      if (!isViewable || item.exposed || !card?.pingFeedShow) continue
      item.exposed = true
      card.pingFeedShow(item, index ?? -1, extraFeedInfo)
    }
  }
  // The list refuses another handler later on.
  const latest = useRef(showCards)
  latest.current = showCards
  const onViewableItemsChanged = useCallback((change: { changed: ViewToken<FeedItem>[] }) => latest.current(change), [])

  if (data.length === 0) {
    return (
      <Frame>
        <BlockLoader
          status={loaderStatus}
          CustomLoadingView={<FeedHomeSkeleton />}
          loaderErrorTitle={loaderErrorMsg}
          onErrorClick={retryOnInitError}
        />
      </Frame>
    )
  }
  return (
    <Frame>
      <KTFlatList
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        onEndReachedThreshold={1}
        {...listProps}
        data={data}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => {
          const Card = cardOf(item)
          return Card ? <Card feedData={item} position={index} extraFeedInfo={extraFeedInfo} /> : null
        }}
        onViewableItemsChanged={onViewableItemsChanged}
        ListFooterComponent={
          <FooterLoader
            status={loadMoreStatus}
            footerText={footerText}
            onErrorClick={() => listProps.onEndReached?.({ distanceFromEnd: 0 })}
          />
        }
      />
    </Frame>
  )
}
