import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { Page } from '@/components/page/Page'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { MainFeedCardMap } from '@/page/content/feed/cards/maps/MainFeedCardMap'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { FollowFeedListStore } from '@/page/content/feed/pages/follow/FollowFeedListStore'

const extraFeedInfo = { tab: 'follow_feed_list' }
const belowBar = { marginTop: 80 }

/** The posts of those whom the member follows. */
const FollowFeedList = observer(function FollowFeedList() {
  const page = usePageContext()
  const [store] = useState(() => new FollowFeedListStore())
  const [refreshing, setRefreshing] = useState(false)
  useFeedListPage({
    store,
    tabName: extraFeedInfo.tab,
    onRefresh: reason => store.refreshData(reason !== 'user_refresh'),
    onReturn() {
      // The member may have found somebody to follow.
      if (store.list.length === 0) store.initData()
    },
  })
  useEffect(() => {
    store.initData()
  }, [store])

  const pull = async () => {
    setRefreshing(true)
    await store.refreshData()
    setRefreshing(false)
  }
  return (
    <Page pageTitle="关注">
      <FeedList
        data={store.list}
        feedCardMap={MainFeedCardMap}
        extraFeedInfo={extraFeedInfo}
        isMainScrollView
        refreshing={refreshing}
        onRefresh={pull}
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={store.initData}
        ListEmptyComponent={
          <EmptyPageView
            title="还没有关注的人发动态"
            btnText="去看看"
            btnClick={() => openSchemaThrottle(page, screenRoute('FollowRecommendations'))}
            style={belowBar}
          />
        }
        loadMoreStatus={store.loadMoreStatus}
        onEndReached={store.loadMoreData}
        videoAutoPlay
      />
    </Page>
  )
})

export default FollowFeedList
