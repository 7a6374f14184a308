/*
 * Shows the posts of one space inside a page that does the scrolling. The store is handed in; this
 * component starts its first load, listens while mounted and closes its pages at the end. It then
 * chooses between spinner, error, empty text and list from the store's state.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EndOfListFooter } from '@/components/loader/EndOfListFooter'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { hearAll } from '@/core/events/broadcastOf'
import type { ConcernSpaceFeedStore } from '@/page/company/space/ConcernSpaceFeedStore'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'

interface Props {
  store: ConcernSpaceFeedStore
}

/**
 * Two nested scrollers would compete for the same gesture, so the inner list gives up its own.
 */
const inPage = { scrollEnabled: false }
const spinner = { width: 15, height: 15 }

/** What a company publishes in its space. The page around it scrolls. */
export const SpaceContentList = observer(function SpaceContentList({ store }: Props) {
  useEffect(() => {
    store.initDataIfNeed()
    return hearAll(store.listen(), () => store.pages.close())
  }, [store])

  const { feeds, loading_status, loading_error_msg, remain_status, page_tab } = store
  // Loader and error take the place of the list only while there are no posts. Once some are
  // there, a reload or a failure leaves them standing.
  if (feeds.length === 0) {
    if (loading_status === 'loading')
      return <StatusLoader status="fetching" loadingText="加载中" imageStyle={spinner} />
    return (
      <BlockLoader
        status={loading_status === 'error' ? 'error' : 'empty'}
        loaderErrorTitle={loading_error_msg}
        onErrorClick={() => store.retryInitData()}
        emptyText="内容为空"
      />
    )
  }
  // The end is announced only after a successful load with `remain_status` below 1, so it does not
  // show while more is loading or after an error.
  return (
    <StoreFeedList
      dataStore={store}
      listProps={{ scene: page_tab }}
      flatListProps={inPage}
      ItemSeparatorComponent={null}
      scrollEventThrottle={3}
      loadMoreNoTimeout
      ListFooterComponent={remain_status < 1 && loading_status === 'success' ? <EndOfListFooter finished /> : null}
    />
  )
})
