/*
 * Shows the tabs of a HotRankStore with a pane for each, or a loading, error or empty state while
 * there is no tab to open. Presses on another tab and on a pane's footer both end in goTo, which
 * either opens a link or changes the active index in the store; the observer then renders the new
 * tab in front. A refresh raises the store's round, which gives the panes new keys.
 */
import { observer } from 'mobx-react-lite'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PinnedTabs, type PinnedTabsHandle } from '@/components/tab/PinnedTabs'
import { TabPane } from '@/components/tab/TabPane'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useChooseOnce } from '@/core/util/useChooseOnce'
import { MiniProfileModal } from '@/page/content/anonymous/identity/MiniProfileModal'
import { CategoryTabBar } from '@/page/content/feed/list/tabs/CategoryTabBar'
import { isAiProductRankTab } from '@/page/content/hot/aiProductRank'
import { HotPane } from '@/page/content/hot/HotPane'
import type { HotRankStore } from '@/page/content/hot/HotRankStore'
import { HotTabBar } from '@/page/content/hot/HotTabBar'
import type { HotRankTab } from '@/page/content/hot/hotApi'

interface Props {
  ref?: Ref<Pick<PinnedTabsHandle, 'startOver'>>
  store: HotRankStore
  /** Names the page in its records. */
  scene: string
  /** Loads the tabs once more. */
  onRetry: () => void
}

const { Ground, Panes } = makeParts(tokens => ({
  Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Panes: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

/** Where the page says how its tabs load. */
const inSight = { position: 'absolute', top: 200, right: 0, left: 0, paddingVertical: 0 } as const

/** Behind it the first bar has gone, and the second one stands in its place. */
const barHeight = 47

/**
 * An empty or absent tab_name falls back to the id, and then to the place: the third tab without
 * either gets '2'. The tabs and openTab must both take their keys from here, or the open tab would
 * not be found among them.
 */
const keyOf = ({ tab_name, id }: HotRankTab, index: number) => tab_name || id || String(index)

/** All lists of what is hot, under their tabs. */
export const HotRankPage = observer(function HotRankPage({ ref, store, scene, onRetry }: Props) {
  const context = usePageContext()
  const page = useRef<PinnedTabsHandle>(null)
  // Set at each scroll event: on an AI tab an offset of 46 gives false and 47 gives true, on other
  // tabs it is false at any offset.
  const [aiRankTabsSticky, setSticky] = useState(false)
  const { tabsData: tabs, activeTabIndex, initLoaderStatus, round, curTab, aiProductRankStore: ai } = store
  // Looks up page.current at the time of the call, because the tabs are not mounted while the page
  // loads or has failed. A call then does nothing.
  useImperativeHandle(ref, () => ({ startOver: () => page.current?.startOver() }), [])

  const goTo = (index: number) => {
    // A tab with a target opens its link and leaves activeTabIndex as it is, so the same pane
    // stays in front.
    const target = tabs[index]?.target
    if (target) openSchemaThrottle(context, target)
    else store.changeTab(index)
  }
  const pressTab = useChooseOnce((index: number) => {
    trackEvent(`${scene}.tab_bar.tab.click`, { tab_name: tabs[index]?.name })
    // The open tab can have a target if all tabs have one, since the store then falls back to
    // index 0. Such a press must open the link, as there is no pane to scroll.
    if (index === activeTabIndex && !curTab?.target) page.current?.showTop()
    else goTo(index)
  })

  // Success without a curTab means that the answer held no tabs. A refresh does not set the status
  // back to loading, so tabs already shown stay on screen meanwhile. The hooks stand above this
  // return because they have to run at every render.
  if (initLoaderStatus !== 'success' || !curTab)
    return (
      <Ground>
        {initLoaderStatus === 'success' ? (
          <StateMessage state="empty" title="榜单正在更新中" btnText="点击重试" onPress={onRetry} style={inSight} />
        ) : (
          <BlockLoader
            status={initLoaderStatus}
            loaderErrorTitle={store.loaderErrorMsg}
            onErrorClick={onRetry}
            wrapperStyle={inSight}
          />
        )}
      </Ground>
    )

  const goOn = () => {
    // Of five tabs, index 3 goes on to 4, while index 4 is the last and opens the link.
    if (activeTabIndex < tabs.length - 1) goTo(activeTabIndex + 1)
    else openSchemaThrottle(context, 'vornkelto://home?hosttype=101')
  }
  const refresh = () => {
    page.current?.startOver()
    return store.refreshData()
  }
  const isAi = isAiProductRankTab(curTab)

  return (
    <Ground>
      <PinnedTabs
        ref={page}
        tabs={tabs.map((tab, index) => ({ key: keyOf(tab, index), name: tab.name ?? '' }))}
        openTab={keyOf(curTab, activeTabIndex)}
        begins="here"
        partBar={isAi ? <CategoryTabBar store={ai} onTabChange={ai.changeTab} sticky={aiRankTabsSticky} /> : undefined}
        openPart={isAi ? String(ai.activeTabIndex) : undefined}
        onScroll={({ nativeEvent }) => setSticky(isAi && nativeEvent.contentOffset.y >= barHeight)}
        renderTabBar={bar => <HotTabBar {...bar} store={store} goToPage={pressTab} />}
        panes={
          <Panes>
            {tabs.map((tab, index) => {
              // When round goes from 0 to 1, 'creator_rank_list 0' becomes 'creator_rank_list 1',
              // so React drops the old pane and mounts a fresh one over the new stores.
              const key = keyOf(tab, index)
              return (
                // Only the main tab keeps its store when the page is refreshed.
                <TabPane key={tab.tab_name === 'main' ? key : `${key} ${round}`} isActive={index === activeTabIndex}>
                  <HotPane tab={tab} rootStore={store} onFooterPress={goOn} />
                </TabPane>
              )
            })}
          </Panes>
        }
        isMainScrollView={!store.useRnRefresh}
        {...(store.useRnRefresh && { onRefresh: refresh, refreshTips: store.refreshTips })}
      />
      <MiniProfileModal />
    </Ground>
  )
})
