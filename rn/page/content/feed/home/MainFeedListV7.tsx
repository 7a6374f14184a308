/*
 * Draws the home feed from one store and decides when that store loads anew. The store is filled
 * from the route before the first draw, and FeedList reads its rows and loading states from there.
 * Refreshes wanted by the host, a return, an outdated list, the tips or a push go through
 * forceRefresh, which scrolls as well. When a start or a return finds an empty list that needs
 * loading, initFromStart takes over instead.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { FlatList } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { addPushRedirectListener, type PushRedirect } from '@/core/events/hostListeners'
import { subscribeTopic } from '@/core/events/subscribeTopic'
import { TrackScope } from '@/core/exposure/TrackScope'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { HomeTips } from '@/page/content/feed/home/HomeTips'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { onboardingRedirect } from '@/page/content/feed/home/onboardingRedirect'
import { readStart, useFeedStart } from '@/page/content/feed/home/useFeedStart'
import { useOwnPosts } from '@/page/content/feed/home/useOwnPosts'
import { FeedList, type FeedListProps } from '@/page/content/feed/list/FeedList'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const pageName = 'main_feed_list'
const extraFeedInfo = { category: 'home', tab: 'feed_main_list', pageName }
/** The host's tabs lie over the end of the list. */
const aboveTabs = { marginBottom: 80 }

/** A list that the host hands over stands there when the page is first drawn. */
function openStore(route: Parameters<typeof readStart>[0], store = new MainFeedListStore()) {
  const { kept, ad, pushParams } = readStart(route)
  if (pushParams) store.setPushParams(pushParams)
  store.initCacheData(kept, ad)
  return store
}

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: MainFeedListStore
  /** Draws the rows in another frame, without the gaps between them. */
  renderItem?: FeedListProps<FeedItem>['renderItem']
}

/** The home feed. */
const MainFeedListV7 = observer(function MainFeedListV7({ listStore, renderItem }: Props) {
  const page = usePageContext()
  // The initializer runs on the first render alone, so a listStore or request that changes later
  // does not replace the store.
  const [store] = useState(() => openStore(page.req, listStore))
  const scrollViewRef = useRef<FlatList<FeedItem>>(null)

  const scrollToTop = (animated: boolean) => scrollViewRef.current?.scrollToOffset({ offset: 0, animated })
  const forceRefresh = async (reason: string, tellStart = true, toTop = true) => {
    // Remembered to tell afterwards whether the refresh put another array in place. If it did not,
    // the second jump to the top is left out, and a member who has scrolled on meanwhile is not
    // pulled back.
    const { list } = store
    if (toTop) scrollToTop(true)
    await store.refreshData(reason, tellStart)
    // From far below the way was longer than the request.
    if (toTop && store.list !== list) scrollToTop(false)
  }
  const hostRefreshIfNeed = () => {
    if (!store.needsLoad) return
    if (store.list.length === 0) store.initFromStart()
    else forceRefresh('foreground_refresh')
  }

  const { contentConfig, forgetAbsence } = useFeedListPage({
    store,
    tabName: 'feed_main_list',
    onRefresh(reason) {
      showOwnPosts()
      // The host shows its spinner already when it asked by itself.
      forceRefresh(reason, reason !== 'user_refresh')
    },
    onReturn() {
      showOwnPosts()
      hostRefreshIfNeed()
    },
    onLeave: store.kept.save,
  })
  // The callbacks above name showOwnPosts before this line, which works because they run after the
  // render has passed it. The two hooks cannot change places, since contentConfig comes from the
  // first.
  const showOwnPosts = useOwnPosts({ store, scrollViewRef, contentConfig })
  useFeedStart({
    store,
    contentConfig,
    onFresh: hostRefreshIfNeed,
    onOutdated(reason) {
      // Whoever came for the ad on top goes on looking at it.
      const isQuiet = Boolean(store.cache_ads)
      // With an ad on top both flags are false: the start of the refresh is not told, and the list
      // does not scroll.
      forceRefresh(reason, !isQuiet, !isQuiet)
    },
  })

  const followPush = useEffectEvent(({ schema, params }: PushRedirect) => {
    // The parameters are strings, so home?hosttype=101&fid=7 passes and hosttype=102 is left
    // alone.
    if (schema !== 'vornkelto://home' || params.hosttype !== '101') return
    // Comes first so that the resume after the push does not count as a return from a long
    // absence, which would load the list a second time.
    forgetAbsence()
    store.setPushParams(params)
    forceRefresh('push_refresh', false)
  })
  useEffect(() => {
    store.getHotListTips()
    onboardingRedirect(page)
    const redirects = addPushRedirectListener(followPush)
    // React runs what hearAll returns when the store or page changes and when the component goes
    // away.
    return hearAll(redirects.remove, store.kept.follow(), subscribeTopic('/content/globaltopic'), store.close)
  }, [store, page])

  return (
    <TrackScope page={pageName}>
      <FeedList
        data={store.mergedFeeds}
        feedCardMap={MainFeedCardMap}
        renderItem={renderItem}
        {...(renderItem && { ItemSeparatorComponent: null })}
        extraFeedInfo={extraFeedInfo}
        isMainScrollView
        listRef={scrollViewRef}
        ListHeaderComponent={<HomeTips store={store} onRefresh={() => forceRefresh('top_tips_refresh')} />}
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={store.initFromStart}
        loadMoreStatus={store.loadMoreStatus}
        onEndReached={store.loadMoreData}
        loaderMoreStyle={aboveTabs}
        // Below the member's own posts.
        footerText={store.loaderStatus === 'empty' ? '还没有新动态，下拉刷新看看' : undefined}
        adVideoAutoPlay
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
      />
    </TrackScope>
  )
})

export default MainFeedListV7
