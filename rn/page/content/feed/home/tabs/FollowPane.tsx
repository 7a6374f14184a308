/*
 * Shows the followed feed from a store that lives as long as the component. Mounting loads the
 * first page, the page hook passes on refreshes and returns, and unmounting closes the store. As
 * an observer it draws again when observable store fields that it has read change.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { drawTabCard } from '@/page/content/feed/home/tabs/drawTabCard'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { FollowFeedListStore } from '@/page/content/feed/pages/follow/FollowFeedListStore'

/**
 * Kept outside the component so that each render passes the same object.
 */
const extraFeedInfo = { tab: 'focus_list' }
const belowTabs = { marginTop: 80 }

/** What those write whom the member follows, as a tab beside the home feed. */
export const FollowPane = observer(function FollowPane() {
  const page = usePageContext()
  // The function form creates the store once, not on each render.
  const [store] = useState(() => new FollowFeedListStore())
  const list = useRef<FlatList<FeedItem>>(null)
  useFeedListPage({
    store,
    tabName: extraFeedInfo.tab,
    onRefresh(reason) {
      list.current?.scrollToOffset({ offset: 0, animated: true })
      // Only the reason user_refresh passes false; foreground_refresh, for example, passes true.
      store.refreshData(reason !== 'user_refresh')
    },
    // A list that has rows is left as it is.
    onReturn() {
      // The member may have found somebody to follow.
      if (store.list.length === 0) store.initData()
    },
  })
  // The returned store.close is not called here; React runs it as the cleanup.
  useEffect(() => {
    store.initData()
    return store.close
  }, [store])

  return (
    <FeedList
      data={store.list}
      renderItem={drawTabCard}
      ItemSeparatorComponent={null}
      extraFeedInfo={extraFeedInfo}
      listRef={list}
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={store.initData}
      ListEmptyComponent={
        <EmptyPageView
          title="还没有关注的人发动态"
          btnText="去看看"
          btnClick={() => openSchemaThrottle(page, screenRoute('FollowRecommendations'))}
          style={belowTabs}
        />
      }
      loadMoreStatus={store.loadMoreStatus}
      onEndReached={store.loadMoreData}
    />
  )
})
