/*
 * Connects the store of one tab to FeedList: feeds and loading states go down, and requests for
 * the first or next page go back up through the callbacks. It keeps no state of its own and loads
 * nothing by itself.
 */
import { observer } from 'mobx-react-lite'
import type { ReactElement } from 'react'
import type { ListRenderItemInfo, ViewToken } from 'react-native'
import type { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import { CircleListItem } from '@/page/content/circle/item/CircleListItem'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * What is not named in the component, such as emptyText and onViewableItemsChanged, passes to
 * FeedList as it is.
 */
interface Props extends Pick<FeedListProps<FeedItem>, 'extraFeedInfo' | 'itemProps' | 'footerText'> {
  store: CompanyCircleListStore
  emptyText: string
  onLoadFirst: () => void
  onLoadMore: () => void
  onViewableItemsChanged?: (change: { viewableItems: ViewToken<FeedItem>[] }) => void
  /** Entries of this list alone. Made outside of the component. */
  renderItem?: (info: ListRenderItemInfo<FeedItem>) => ReactElement
}

/**
 * Defined once outside the component, so the list gets the same function on every render and has
 * no cause to redraw its rows for it.
 */
const drawEntry = ({ item, index }: ListRenderItemInfo<FeedItem>) => <CircleListItem feedData={item} position={index} />

/** The posts under a tab. The page around them scrolls, and knows what of them is seen. */
export const CirclePosts = observer(function CirclePosts({
  store,
  onLoadFirst,
  onLoadMore,
  renderItem = drawEntry,
  ...listProps
}: Props) {
  // The passed props come first, so the ones set here win. Scrolling stays off because the page
  // around scrolls.
  return (
    <FeedList
      {...listProps}
      data={store.mergedFeeds}
      renderItem={renderItem}
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={onLoadFirst}
      loadMoreStatus={store.loadMoreStatus}
      onEndReached={onLoadMore}
      scrollEnabled={false}
      disablePingContext
    />
  )
})
