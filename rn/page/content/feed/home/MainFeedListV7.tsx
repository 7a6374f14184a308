import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { MainFeedCardMap } from '@/page/content/feed/cards/maps/MainFeedCardMap'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const extraFeedInfo = { category: 'home', tab: 'feed_main_list' }

/** The home feed. */
const MainFeedListV7 = observer(function MainFeedListV7() {
  const [store] = useState(() => new MainFeedListStore())
  const list = useRef<FlatList<FeedItem>>(null)

  useFeedListPage({
    store,
    tabName: 'feed_main_list',
    onRefresh(reason) {
      list.current?.scrollToOffset({ offset: 0, animated: true })
      store.refreshData(reason, reason !== 'user_refresh')
    },
  })
  useEffect(() => void store.initData('first_load'), [store])

  return (
    <FeedList
      data={store.list}
      feedCardMap={MainFeedCardMap}
      extraFeedInfo={extraFeedInfo}
      isMainScrollView
      listRef={list}
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={() => store.initData('first_load')}
      emptyText="还没有新动态，下拉刷新看看"
      loadMoreStatus={store.loadMoreStatus}
      onEndReached={store.loadMoreData}
    />
  )
})

export default MainFeedListV7
