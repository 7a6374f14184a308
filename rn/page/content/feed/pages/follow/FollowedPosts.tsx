import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { FollowFeedListStore } from '@/page/content/feed/pages/follow/FollowFeedListStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends Partial<FeedListProps<FeedItem>> {
  /** Names the list in records. */
  tab: string
  /** The list is pulled down by itself. In a tab, the host sees to that. */
  canPull?: boolean
}

const belowBar = { marginTop: 80 }

/** The posts of those whom the member follows, and the way to people who may be worth it. */
export const FollowedPosts = observer(function FollowedPosts({ tab, canPull, ...listProps }: Props) {
  const page = usePageContext()
  const [store] = useState(() => new FollowFeedListStore())
  const [refreshing, setRefreshing] = useState(false)
  const list = useRef<FlatList<FeedItem>>(null)

  useFeedListPage({
    store,
    tabName: tab,
    onRefresh(reason) {
      list.current?.scrollToOffset({ offset: 0, animated: true })
      store.refreshData(reason !== 'user_refresh')
    },
    onReturn() {
      // The member may have found somebody to follow.
      if (store.list.length === 0) store.initData()
    },
  })
  useEffect(() => {
    store.initData()
    return store.close
  }, [store])

  const pull = async () => {
    setRefreshing(true)
    await store.refreshData()
    setRefreshing(false)
  }
  return (
    <FeedList
      data={store.list}
      extraFeedInfo={{ tab }}
      listRef={list}
      {...(canPull && { refreshing, onRefresh: pull, refreshTips: store.refreshTips })}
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
      {...listProps}
    />
  )
})
