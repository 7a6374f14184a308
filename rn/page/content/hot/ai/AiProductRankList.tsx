import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { TabPane } from '@/components/tab/TabPane'
import { readRoute } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { AiRankPanel } from '@/page/content/hot/ai/AiRankPanel'
import { getAiRankTabKey, getAiRankTabTrackValue } from '@/page/content/hot/ai/aiRankTabs'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'

const route = record({ ai_rank_tab: text })

/** The tab about AI: what is said about it, and ranks of its products. The page has the bar that chooses among them. */
const AiProductRankList = observer(function AiProductRankList({ rootStore, onFooterPress }: HotPaneProps) {
  const { req } = usePageContext()
  const { aiProductRankStore: store } = rootStore
  const { tabs, activeTab, activeTabIndex, pageLoaderStatus, loaderErrorMsg, retryPage } = store

  // biome-ignore lint/correctness/useExhaustiveDependencies: the route counts when the tab is first shown
  useEffect(() => {
    store.init(readRoute(req, route).ai_rank_tab)
    return hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange), store.close)
  }, [store])

  const isShown = pageLoaderStatus === 'success'
  const shownTab = isShown && activeTab ? getAiRankTabTrackValue(activeTab, activeTabIndex) : 0
  // Two tabs may have the same value.
  const shownKey = shownTab && activeTab ? `${getAiRankTabKey(activeTab)}_${shownTab}` : ''
  const lastPageShowTrackKey = useRef('')
  useEffect(() => {
    // Neither a tab without a value nor a retry between them makes the same tab another one.
    if (!shownKey || shownKey === lastPageShowTrackKey.current) return
    lastPageShowTrackKey.current = shownKey
    trackEvent('ai_tool_rank_page_show', { tab_name: shownTab })
  }, [shownTab, shownKey])

  if (!isShown)
    return (
      <BlockLoader
        status={pageLoaderStatus}
        emptyText="榜单正在更新中，先看看其他的吧"
        loaderErrorTitle={loaderErrorMsg}
        onErrorClick={retryPage}
      />
    )
  return tabs.map((tab, index) => (
    <TabPane key={getAiRankTabKey(tab)} isActive={index === activeTabIndex}>
      <AiRankPanel {...{ rootStore, tab, onFooterPress }} trackValue={getAiRankTabTrackValue(tab, index)} />
    </TabPane>
  ))
})

export default AiProductRankList
