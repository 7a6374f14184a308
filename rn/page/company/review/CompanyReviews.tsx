import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import type { CompanyReviewListStore } from '@/page/company/review/CompanyReviewListStore'
import {
  type DrawnRow,
  drawRow,
  keyOfRow,
  type ReviewRow,
  reviewCards,
  reviewRows,
} from '@/page/company/review/reviewRows'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'

interface Props extends Pick<FeedListProps<ReviewRow>, 'listRef' | 'scrollEnabled' | 'disablePingContext'> {
  store: CompanyReviewListStore
  /** Rows above the reviews, made outside of the component. */
  head: readonly DrawnRow[]
  /** Names the page in the records of the cards. */
  tab: string
}

/** The ratings of a company, and what stands above them. */
export const CompanyReviews = observer(function CompanyReviews({ store, head, tab, ...listProps }: Props) {
  const { inited, loaderStatus, loadMoreStatus, loaderErrorMsg, pages, list } = store
  const extraFeedInfo = useMemo(() => ({ tab, page_belong: tab }), [tab])
  const hasFolded = store.foldCount > 0 && !store.expanded
  if (!inited) return <BlockLoader status="loading" />
  return (
    <FeedList
      {...(listProps.scrollEnabled !== false && { refreshing: pages.refreshing, onRefresh: store.refresh })}
      {...listProps}
      data={reviewRows(store, head)}
      keyExtractor={keyOfRow}
      renderItem={drawRow}
      feedCardMap={reviewCards}
      extraFeedInfo={extraFeedInfo}
      loaderStatus={loaderStatus}
      loaderErrorMsg={loaderErrorMsg}
      retryOnInitError={store.retry}
      loadMoreStatus={loadMoreStatus}
      onEndReached={pages.loadMore}
      footerText={hasFolded ? null : list.length > 0 ? '没有更多点评了' : '还没有点评'}
      // Rows above may be scrolled to before those below are measured.
      onScrollToIndexFailed={doNothing}
    />
  )
})

const doNothing = () => {}
