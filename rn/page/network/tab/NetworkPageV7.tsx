/*
 * Draws the network tab as one list whose first two rows are the blocks and the tab bar, with the
 * people of the chosen tab below. useRecommendTabs yields the chosen tab and its list,
 * useTabBlocks takes that list and answers with the refresh state and the friendMessage ref, and
 * useTabPlace wraps choose into openTab and holds the list ref and heights. Broadcasts enter
 * through useNetworkTabEvents and reach the blocks by ref, so they need no render of the page.
 */
import { observer } from 'mobx-react-lite'
import { use, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import type { UserV3 } from '@/core/member/UserV3'
import { useMyInfo } from '@/core/member/useMyInfo'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useNetworkTabEvents } from '@/page/network/manage/useNetworkTabEvents'
import { TabRefreshContext } from '@/page/network/module/TabRefreshContext'
import { NetworkTabEventName, network_ping_v7 } from '@/page/network/network_ping_v7'
import { isNetworkUseV7UpdateStyle, NetworkRecommendTabs } from '@/page/network/networkTabs'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { NetworkV7Content } from '@/page/network/tab/NetworkV7Content'
import { NetworkV7TabBar } from '@/page/network/tab/NetworkV7TabBar'
import { renderTags } from '@/page/network/tab/RecommendedTags'
import { retapHeight } from '@/page/network/tab/retapHeight'
import { NetworkSearchBar } from '@/page/network/tab/top/NetworkSearchBar'
import { NetworkTopBar, type TopBarHandle } from '@/page/network/tab/top/NetworkTopBar'
import { useRecommendTabs } from '@/page/network/tab/useRecommendTabs'
import { loadRedNum, useTabBlocks } from '@/page/network/tab/useTabBlocks'
import { useTabPlace } from '@/page/network/tab/useTabPlace'

const { Frame, TabGround } = makeParts((tokens, isDark) => {
  const ground = { backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA' }
  return {
    Frame: view({ ...ground, flex: 1, paddingTop: STATUS_BAR_HEIGHT }),
    // People who pass beneath do not show at the round corners of the tabs.
    TabGround: view(ground),
  }
})

/** The network tab: its blocks, then people by what they share with the member. */
export const NetworkPageV7 = observer(function NetworkPageV7() {
  const { req } = usePageContext()
  const { appState } = use(PageStateContext)
  const [changedInfo, updateMyInfo] = useState<UserV3>()
  const ownInfo = useMyInfo('NetworkPageV7')
  // A record handed to updateMyInfo wins over the one from useMyInfo from then on, for as long as
  // the page is mounted.
  const myInfo = changedInfo ?? ownInfo
  const { tab, list, choose, tab_hint, isHintSettled } = useRecommendTabs(myInfo)
  const { refreshes, friendMessage, refreshing, refreshData } = useTabBlocks(list)
  const isUpdateStyle = isNetworkUseV7UpdateStyle(req)
  const topBar = useRef<TopBarHandle>(null)

  // The tab bar gets openTab and not choose, so that a change of tab passes through useTabPlace,
  // which also knows the list and the heights.
  const { page, height, keepHeight, keepBlocksHeight, openTab } = useTabPlace(choose)
  const tabRow = useRef<View>(null)
  // A ref and not state: it is written on every scroll event, and a render for each would be
  // wasted.
  const scrolled = useRef(0)

  useEffect(() => network_ping_v7({ event_name: NetworkTabEventName.TabShow, req }), [req])

  /** Whoever is far down is taken near the top first: the way back is short. */
  const goToTop = useEffectEvent(() => {
    // Another tab of the host may stand in front.
    if (appState !== 'running') return
    // The measured position comes in a callback, so the scroll offset is read there, when it is
    // needed. Without a mounted tab row nothing scrolls at all.
    tabRow.current?.measureInWindow((_x, anchorTop) => {
      const offset = retapHeight({ measuresAnchor: isUpdateStyle, height, anchorTop, offset: scrolled.current })
      // The jump has to come before the animated scroll, which then covers only the rest of the
      // way. An offset of 0 means no jump.
      if (offset > 0) page.current?.scrollToOffset({ offset, animated: false })
      page.current?.scrollToOffset({ offset: 0 })
    })
  })
  useNetworkTabEvents({
    // The ref is empty until the friend message block has handed over its instance; a message that
    // comes earlier is dropped.
    friendMessageBroadcastCallback: message => friendMessage.current?.boradcastCallback(message),
    netwrokTabRefreshClickCallback: goToTop,
    loadRedNum,
    updateMyInfo,
  })

  // The order here is the order of rows: with two sections, row 5 of the list is person 3. The key
  // 'tabs' must equal the stickyKey below, or the bar is not found and does not stick.
  const sections = [
    {
      key: 'content',
      element: (
        <View onLayout={keepBlocksHeight}>
          {isUpdateStyle ? null : <NetworkSearchBar isUIV7 from="network" />}
          <NetworkV7Content myInfo={myInfo} isHintSettled={isHintSettled} friendMessage={friendMessage} />
        </View>
      ),
    },
    {
      key: 'tabs',
      element: (
        <TabGround ref={tabRow}>
          <NetworkV7TabBar tabs={NetworkRecommendTabs} tab={tab} tab_hint={tab_hint} onChoose={openTab} />
        </TabGround>
      ),
    },
  ]
  return (
    <Frame onLayout={keepHeight}>
      <TabRefreshContext value={refreshes}>
        {isUpdateStyle ? <NetworkTopBar ref={topBar} /> : null}
        <PeoplePageList
          listRef={page}
          sections={sections}
          stickyKey="tabs"
          people={list}
          renderTags={renderTags}
          height={height}
          refreshing={refreshing}
          onRefresh={refreshData}
          onScroll={({ nativeEvent }) => {
            // Written before follow is called, so both work with the same number. The top bar
            // exists only in the update style; otherwise its ref is empty and the call is skipped.
            scrolled.current = nativeEvent.contentOffset.y
            topBar.current?.follow(scrolled.current)
          }}
        />
      </TabRefreshContext>
    </Frame>
  )
})
