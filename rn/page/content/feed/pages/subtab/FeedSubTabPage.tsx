/*
 * Shows the feed that the route names, in a list that pages and retries through its store. The
 * store gets the tab name as a common request parameter before the first load, and the list
 * redraws as the observed store changes. useFeedTab adds refreshing and the host's publish button,
 * which is set when the first load has answered.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { BaseFeedListStore } from '@/page/content/feed/list/BaseFeedListStore'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { aboveTabs } from '@/page/content/feed/pages/subtab/aboveTabs'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'

const route = record({ custom_sub_tab_name: text })

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  listStore?: BaseFeedListStore
}

/**
 * A store that is given gets the parameter as well, so the caller's own object is changed.
 */
function openStore(custom_sub_tab_name: string, store = new BaseFeedListStore()) {
  store.setCommonReqParams({ custom_sub_tab_name })
  return store
}

/** A feed beside the home feed. Its route says which. */
const FeedSubTabPage = observer(function FeedSubTabPage({ listStore: given }: Props) {
  const { custom_sub_tab_name: tab = '' } = useRoute(route)
  // The initializer runs once per mounted page. A different store or route name in a later render
  // does not replace it.
  const [listStore] = useState(() => openStore(tab, given))
  const { scrollViewRef, setEntrance } = useFeedTab({ store: listStore, tabName: tab, refresh: listStore.refreshData })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    trackEvent('main_page_sub_tab_page_show', { sub_tab_type: tab })
    // An empty reply leaves the publish button alone. A retry from the list calls initData
    // directly and so does not come through here.
    listStore.initData().then(reply => {
      if (reply) setEntrance(reply.template_id)
    })
  }, [])

  return (
    <FeedList
      data={listStore.list}
      feedCardMap={MainFeedCardMap}
      extraFeedInfo={{ tab }}
      isMainScrollView
      listRef={scrollViewRef}
      loaderStatus={listStore.loaderStatus}
      loaderErrorMsg={listStore.loaderErrorMsg}
      retryOnInitError={listStore.initData}
      loadMoreStatus={listStore.loadMoreStatus}
      onEndReached={listStore.loadMoreData}
      loaderMoreStyle={aboveTabs}
      videoAutoPlay
    />
  )
})

export default FeedSubTabPage
