/*
 * Draws one sub tab of the feed as two columns, with a store chosen by the name in the route. The
 * page opens the store once and hands it to the tab hook, the list and, for the AI trend store,
 * the publishing strip, so they all share one state. On mount it reports the view, warms up the
 * video pool and asks for the first page, whose feeds then go to the video preloader. On leaving
 * it closes the store and resets the video cache.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'
import { AiTrendListStore } from '@/page/content/feed/pages/waterfall/AiTrendListStore'
import { AiTrendPublishing } from '@/page/content/feed/pages/waterfall/AiTrendPublishing'
import type { ColumnsStore } from '@/page/content/feed/pages/waterfall/ColumnsStore'
import { getColumnWidth } from '@/page/content/feed/pages/waterfall/columnSizes'
import type { Column } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { WaterfallFeedList } from '@/page/content/feed/pages/waterfall/WaterfallFeedList'
import { WaterfallFeedListStore } from '@/page/content/feed/pages/waterfall/WaterfallFeedListStore'
import { preloadFeeds, resetVideoAccelerateCache, safeWarmupVideoPool } from '@/page/post/video/videoPreload'

const route = record({ custom_sub_tab_name: text })

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

const aiTrend = 'ai_trend'

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: AiTrendListStore | WaterfallFeedListStore
}

function openStore(tab: string, given: Props['listStore']): ColumnsStore {
  const store = given ?? (tab === aiTrend ? new AiTrendListStore() : new WaterfallFeedListStore())
  // Tested by class and not by tab, because a given store may be of either kind whatever the route
  // says.
  if (store instanceof AiTrendListStore) store.setPage(tab)
  else store.commonReqParams = { custom_sub_tab_name: tab }
  // Picture heights follow from this width, so it is set before a page is placed. A window 375
  // wide gives (375 - 24 - 8) / 2 = 171.5.
  store.setCardWidth(getColumnWidth())
  return store
}

/** A feed of two columns beside the home feed. Its route says which. */
const WaterfallSubTabPage = observer(function WaterfallSubTabPage({ listStore: given }: Props) {
  const { custom_sub_tab_name: tab = aiTrend } = useRoute(route)
  // The initialiser runs once per mount, so a later render keeps the store and the cards it holds.
  const [listStore] = useState(() => openStore(tab, given))
  const { scrollViewRef } = useFeedTab<Column>({
    store: listStore,
    tabName: tab,
    refresh: (tellStart, reason) => listStore.refreshData(reason, tellStart),
  })

  useEffect(() => {
    trackEvent('main_page_sub_tab_page_show', { sub_tab_type: tab })
    safeWarmupVideoPool()
    // The reply may be missing, hence the optional access.
    listStore.initData('first_load').then(reply => preloadFeeds(reply?.feeds))
    return () => {
      listStore.close()
      resetVideoAccelerateCache()
    }
  }, [listStore, tab])

  return (
    <Ground>
      <WaterfallFeedList listStore={listStore} extraFeedInfo={{ tab }} isMainScrollView listRef={scrollViewRef} />
      {listStore instanceof AiTrendListStore ? (
        <AiTrendPublishing store={listStore} scrollViewRef={scrollViewRef} />
      ) : null}
    </Ground>
  )
})

export default WaterfallSubTabPage
