/*
 * The hosttype of the route decides whether the list sits in a tab of the host or is a page of its
 * own, and with it the title bar, the scene and who handles the pull. One HotRankStore lives as
 * long as the page; the effect sets it up and starts the first load.
 */
import { useEffect, useRef, useState } from 'react'
import { Page } from '@/components/page/Page'
import type { PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import { HotRankPage } from '@/page/content/hot/HotRankPage'
import { HotRankStore, hotTab } from '@/page/content/hot/HotRankStore'

const route = record({ hosttype: number, tab_id: text, category_id: text })

const inTab = { scene: 'hotpost_list', pageName: 'hot_posts' }
const onItsOwn = { scene: 'hotpost_list_lv2', pageName: 'hot_posts_lv2' }

/** What the network talks about: in a tab of the host, or as a page of its own. */
export default function HotPostsListV7() {
  const { hosttype, tab_id, category_id } = useRoute(route)
  const isInTab = hosttype === hotTab
  const sceneInfo = isInTab ? inTab : onItsOwn
  const [store] = useState(() => new HotRankStore())
  const { useRnRefreshFuc: pullByItself } = store
  const page = useRef<Pick<PinnedTabsHandle, 'startOver'>>(null)

  // Serves as the retry too, so that one asks for the same tab and category again.
  const load = () => store.initData(tab_id, category_id)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    pullByItself(!isInTab)
    load()
    store.setSceneInfo(sceneInfo)
  }, [store])

  useFeedListPage({
    tabName: sceneInfo.pageName,
    hostType: hotTab,
    onRefresh(reason) {
      if (!isInTab) return
      page.current?.startOver()
      // Any reason but 'user_refresh' passes true, and the store then tells the host that a
      // refresh begins.
      store.refreshData(reason !== 'user_refresh')
    },
  })

  return (
    <Page showTitleBar={!isInTab} pageTitle="热榜">
      <HotRankPage ref={page} store={store} scene={sceneInfo.scene} onRetry={load} />
    </Page>
  )
}
