/*
 * Shows the posts of a circle whose name and id come from the route. The page owns one store,
 * starts its first load on mount and closes it on unmount. What is drawn follows the store: its
 * error state replaces the whole page, and otherwise the list takes its feeds and both load states
 * from it.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { ColleagueCircleErrorView } from '@/page/content/circle/relation/ColleagueCircleErrorView'
import { RelationCircleStore } from '@/page/content/circle/relation/RelationCircleStore'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { removeEventEmitter, responseAuthorize } from '@/page/content/gossip/actions/authorize'

const route = record({ relationCircleName: text, relationCircleWebcid: text })

/**
 * Kept outside the component so that the list gets the same object on each render.
 */
const extraFeedInfo = { tab: 'relation_circle' }

/** What is written in the circle of a company that another page names. */
const RelationCirclePage = observer(function RelationCirclePage() {
  const page = usePageContext()
  // The initializer runs once per mount, so the posts survive renders and two open pages do not
  // share them.
  const [store] = useState(() => new RelationCircleStore())
  const circle = useRoute(route)
  // Serves both the first load and the retry of the list.
  const load = () => store.initPage(circle)

  // No host refreshes a page of its own.
  useFeedListPage({ store, tabName: 'relation_circle', onRefresh() {} })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    load()
    responseAuthorize(page)
    // Undoes the setup on leaving: the store is closed and the listener for authorization removed.
    return () => {
      store.close()
      removeEventEmitter()
    }
  }, [store])

  // `initList` sets this state when the first load fails and leaves `loaderStatus` at "loading",
  // so the list alone would never show the failure.
  if (store.pageStatus === 'error') return <ColleagueCircleErrorView error_msg={store.pageErrorMsg} />
  return (
    <Page pageTitle={store.relationCircleInfo.name || '同事圈'}>
      <FeedList
        data={store.mergedFeeds}
        feedCardMap={GossipCardMap}
        extraFeedInfo={extraFeedInfo}
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={load}
        loadMoreStatus={store.loadMoreStatus}
        onEndReached={store.loadMore}
      />
    </Page>
  )
})

export default RelationCirclePage
