import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { toast } from '@/core/message/toast'
import { MainFeedCardMap } from '@/page/content/feed/cards/MainFeedCardMap'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { FeedList } from '@/page/content/feed/list/FeedList'

const extraFeedInfo = { category: 'home', tab: 'feed_main_list' }

/** The home feed. */
const MainFeedListV7 = observer(function MainFeedListV7() {
  const [store] = useState(() => new MainFeedListStore())

  useEffect(() => {
    store.initData('first_load')
    return store.listen()
  }, [store])

  const refresh = async () => {
    await store.initData('user_refresh')
    if (store.loaderStatus === 'error') toast(store.loaderErrorMsg)
  }

  return (
    <FeedList
      data={store.list}
      feedCardMap={MainFeedCardMap}
      extraFeedInfo={extraFeedInfo}
      isMainScrollView
      loaderStatus={store.loaderStatus}
      loaderErrorMsg={store.loaderErrorMsg}
      retryOnInitError={() => store.initData('first_load')}
      emptyText="还没有新动态，下拉刷新看看"
      refreshing={store.loaderStatus === 'loading' && store.list.length > 0}
      onRefresh={refresh}
      loadMoreStatus={store.loadMoreStatus}
      onEndReached={store.loadMoreData}
    />
  )
})

export default MainFeedListV7
