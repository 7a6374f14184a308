import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { SmallFeedCardMap } from '@/page/content/feed/cards/maps/SmallFeedCardMap'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import type { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { EmptyFeed } from '@/page/content/feed/pages/profession/EmptyFeed'
import { aboveTabs } from '@/page/content/feed/pages/subtab/aboveTabs'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends Partial<FeedListProps<FeedItem>> {
  store: PublishTaskListStore
  /** Tries again what has failed. */
  onRetry: () => void
}

/** Draws the posts about what the member chose. While an empty list waits for posts, its footer tells how that goes. */
export const ChosenFeedList = observer(function ChosenFeedList({ store, onRetry, ...listProps }: Props) {
  const { mergedFeeds, remain, loaderStatus, loaderErrorMsg, loadMoreStatus } = store
  const isEmpty = mergedFeeds.length === 0
  const mayHaveMore = remain > 0
  const askForPosts = mayHaveMore ? store.loadMoreData : onRetry
  const isUnderWay = loadMoreStatus === 'loading' || loadMoreStatus === 'error'
  const isWaiting = isEmpty && loaderStatus === 'success' && isUnderWay
  const waiting = isWaiting && {
    ListFooterComponent: <FooterLoader status={loadMoreStatus} onErrorClick={askForPosts} wrapperStyle={aboveTabs} />,
  }
  return (
    <FeedList
      data={mergedFeeds}
      feedCardMap={SmallFeedCardMap}
      ListEmptyComponent={isWaiting ? View : <EmptyFeed mayHaveMore={mayHaveMore} onPress={askForPosts} />}
      loaderStatus={loaderStatus}
      loaderErrorMsg={loaderErrorMsg}
      retryOnInitError={onRetry}
      loadMoreStatus={loadMoreStatus}
      // An empty list is always at its end: there the member asks for more.
      onEndReached={isEmpty ? undefined : store.loadMoreData}
      loaderMoreStyle={aboveTabs}
      videoAutoPlay
      {...waiting}
      {...listProps}
    />
  )
})
