/*
 * Draws the main list of anonymous posts with a publish button over it. The store holds the rows
 * and loading states; the component reads them while rendering, so that `observer` draws it again
 * when they change. Hooks turn page events into calls on the store, and each refresh goes through
 * one local function that also scrolls to the top. Kept data enters the store before the first
 * drawing, and the store is closed when the page goes.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { subscribeTopic } from '@/core/events/subscribeTopic'
import { usePageContext } from '@/core/page/PageContext'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { GossipMainListStore } from '@/page/content/anonymous/list/GossipMainListStore'
import { readKept, useGossipStart } from '@/page/content/anonymous/list/useGossipStart'
import { useOwnGossips } from '@/page/content/anonymous/list/useOwnGossips'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const extraFeedInfo = { tab: 'gossip_feed_list' }
const aboveTabs = { marginBottom: 80 }

/** A list that the host hands over stands there when the page is first drawn. */
function openStore(data: unknown, store = new GossipMainListStore()) {
  // Without kept data the store still gets an empty object, so this step runs in either case.
  store.initCacheData(readKept(data) ?? {})
  return store
}

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: GossipMainListStore
}

/** The anonymous posts of everybody, in a tab of the host. */
const GossipMainListPage = observer(function GossipMainListPage({ listStore }: Props) {
  const page = usePageContext()
  // The initializer runs on the first render only: a later `listStore` or other request data does
  // not replace the store.
  const [store] = useState(() => openStore(page.req.data, listStore))
  const scrollViewRef = useRef<FlatList<FeedItem>>(null)

  const refresh = (reason: string) => {
    store.refreshData(reason)
    // Scrolling does not wait for the answer, so the old rows may still be there when the top is
    // reached.
    scrollViewRef.current?.scrollToOffset({ offset: 0, animated: true })
  }
  const { contentConfig } = useFeedListPage({
    store,
    tabName: 'gossip_feed_list',
    // The store gets 'user_refresh' as 'by_user'; other reasons pass through unchanged.
    onRefresh: reason => refresh(reason === 'user_refresh' ? 'by_user' : reason),
    onReturn() {
      // Coming back loads only if there are no rows and no load is running, which would otherwise
      // be doubled. Posts still on their way do not count as rows here.
      if (store.list.length === 0 && store.loaderStatus !== 'loading') store.initPage()
    },
    onLeave: store.kept.save,
  })
  useOwnGossips({ store, scrollViewRef })
  useGossipStart({ store, contentConfig, onOutdated: () => refresh('out_date') })
  // `store.close` is handed over uncalled, to run with the other stops at cleanup; calling it here
  // would close the store as the page opens.
  useEffect(() => hearAll(store.kept.follow(), subscribeTopic('/content/globaltopic'), store.close), [store])

  const { mergedFeeds, loaderStatus, loaderErrorMsg, loadMoreStatus } = store
  return (
    <>
      <FeedList
        data={mergedFeeds}
        feedCardMap={GossipCardMap}
        extraFeedInfo={extraFeedInfo}
        isMainScrollView
        listRef={scrollViewRef}
        loaderStatus={loaderStatus}
        loaderErrorMsg={loaderErrorMsg}
        retryOnInitError={store.initPage}
        loadMoreStatus={loadMoreStatus}
        onEndReached={store.loadMoreData}
        loaderMoreStyle={aboveTabs}
        keyboardShouldPersistTaps="handled"
      />
      <PublishButton
        style={overTabs}
        onPress={() =>
          openNativePublish(page, 'vornkelto://postpub', {
            target: publishTargets.GossipPublishTarget,
            fr: 'gossip_main_list',
          })
        }
      />
    </>
  )
})

const overTabs = { bottom: 96 }

export default GossipMainListPage
