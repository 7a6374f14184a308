/*
 * Puts the older network tab together from three sections, search, blocks and tabs, followed by
 * the people of the chosen tab. useRecommendTabs supplies the tabs, their list and the member's
 * status, useTabBlocks refreshes that list along with the blocks, and useTabPlace handles the
 * heights and the scrolling. Events from outside come in here as well: changed member info, a
 * return to the page and a second tap on the host's tab.
 */
import { observer } from 'mobx-react-lite'
import { use, useEffect, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { networkTabTapped } from '@/core/events/networkTabTapped'
import { isPage, usePageSwitch } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { useMyInfo } from '@/core/member/useMyInfo'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { unknownStatus } from '@/page/network/data/useFetchMemberStatus'
import { TabRefreshContext } from '@/page/network/module/TabRefreshContext'
import { NetworkRecommendTabKey, NetworkRecommendTabs } from '@/page/network/networkTabs'
import { PeoplePageList } from '@/page/network/people/PeoplePageList'
import { NetworkV6Content } from '@/page/network/tab/NetworkV6Content'
import { renderTags } from '@/page/network/tab/RecommendedTags'
import { RecommendTabBar } from '@/page/network/tab/RecommendTabBar'
import { NetworkSearchBar } from '@/page/network/tab/top/NetworkSearchBar'
import { useRecommendTabs } from '@/page/network/tab/useRecommendTabs'
import { loadRedNum, useTabBlocks } from '@/page/network/tab/useTabBlocks'
import { useTabPlace } from '@/page/network/tab/useTabPlace'

const route = record({ isMigration: flag, isShowRelatedRecommend: flag })

const newerTabs: NetworkRecommendTabKey[] = [NetworkRecommendTabKey.Newuser, NetworkRecommendTabKey.EliteNetwork]
/**
 * The older look leaves out the two newer tabs and keeps the others in their common order.
 */
const olderTabs = NetworkRecommendTabs.filter(({ key }) => !newerTabs.includes(key))

/**
 * How far the search bar's background reaches over the blocks. With a bar of height h the box is h
 * + 12 high, but the negative margin lets the blocks start at h.
 */
const reach = 12

const { Frame, Search, Tabs } = makeParts((tokens, isDark) => ({
  Frame: view(
    { flex: 1, paddingTop: STATUS_BAR_HEIGHT, backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA' },
    { isOld: isDark ? {} : { backgroundColor: '#FFFFFF' } },
  ),
  // It lies over what scrolls beneath, and reaches into what follows.
  Search: view({
    marginBottom: -reach,
    paddingBottom: reach,
    backgroundColor: isDark ? tokens['bg-page'] : '#F4F5FA',
  }),
  Tabs: view({ paddingTop: reach }),
}))
const searchPlace = { marginTop: 8, marginBottom: 0 }
/**
 * Moves the blocks down by the same 12, out from under the search bar. top shifts the drawing and
 * not the layout, so their end reaches 12 into the tabs, whose top padding leaves room for it. The
 * three uses of reach must change together.
 */
const belowSearch = { top: reach }

/** The network tab in its older look: blocks, then people by what they share with the member. */
export const NetworkPageV6 = observer(function NetworkPageV6() {
  const { req, auth_info } = usePageContext()
  const { isMigration, isShowRelatedRecommend } = useRoute(route)
  const { appState } = use(PageStateContext)
  // Before what its blocks record.
  useLayoutEffect(() => ping({ event_name: 'network_tab_show', req, version: 6 }), [req])
  // Holds the info from the last userInfoChanged. Once there is one, it takes precedence over what
  // useMyInfo gives.
  const [changedInfo, setMyInfo] = useState<ReturnType<typeof useMyInfo>>()
  const ownInfo = useMyInfo('NetworkPageV6')
  const myInfo = changedInfo ?? ownInfo
  const { tab, list, choose, status, tab_hint, askHint, isHintSettled } = useRecommendTabs(myInfo)

  const { refreshes, friendMessage, refreshing, refreshData } = useTabBlocks(list)
  // choose goes in and openTab comes out: the tab bar calls openTab, so that the choice and the
  // scroll position are handled together.
  const { page, height, keepHeight, keepBlocksHeight, openTab } = useTabPlace(choose)

  // void keeps the promise from being returned, because React would take a returned value for the
  // cleanup.
  useEffect(() => void loadRedNum(), [])
  // What hearBroadcasts returns becomes the effect's cleanup. The ref is read when a message
  // comes, not when listening starts, so blocks that mount later are reached too, and without them
  // the message is dropped.
  useEffect(() => hearBroadcasts((_message, sent) => friendMessage.current?.boradcastCallback(sent)), [friendMessage])
  // The status counts as known when it is neither undefined nor the unknownStatus placeholder.
  const hasStatus = status !== undefined && status !== unknownStatus
  const trackEntrance = useEffectEvent(() => ping('network_page_entrance_show', { is_v3: status?.isV3 }))
  // Depends on the boolean and not on the status, so a status that changes while known isn't
  // recorded again. The effect event reads the current one: isV3 of 1 is sent as is_v3 of 1.
  useEffect(() => {
    if (hasStatus) trackEntrance()
  }, [hasStatus])

  useBroadcast(userInfoChanged, setMyInfo)
  // Coming back to this page asks for the hint again, as other tabs may have news by then.
  // Switches to other pages are passed over.
  usePageSwitch((_left, entered) => {
    if (isPage(entered, { type: 'rn', page: 'network' })) askHint()
  })
  useBroadcast(networkTabTapped, ({ tag }) => {
    // Another tab of the host may stand in front.
    if (tag === 'contact_tab_refresh' && appState === 'running') page.current?.scrollToOffset({ offset: 0 })
  })

  // The sections stand in the order of this array, with the people after them. The key 'search' is
  // repeated in stickyKey below, and the two must match for the search bar to stay in place. The
  // blocks report their height through keepBlocksHeight, which useTabPlace needs to know where the
  // tabs begin.
  const sections = [
    {
      key: 'search',
      element: (
        <Search>
          <NetworkSearchBar from="network" style={searchPlace} />
        </Search>
      ),
    },
    {
      key: 'content',
      element: (
        <View onLayout={keepBlocksHeight} style={belowSearch}>
          <NetworkV6Content
            myInfo={myInfo}
            member_status={status}
            friendMessage={friendMessage}
            isHintSettled={isHintSettled}
            isMigration={Boolean(isMigration)}
            isShowRelatedRecommend={Boolean(isShowRelatedRecommend)}
          />
        </View>
      ),
    },
    {
      key: 'tabs',
      element: (
        <Tabs>
          <RecommendTabBar tabs={olderTabs} tab={tab} tab_hint={tab_hint} onChoose={openTab} />
        </Tabs>
      ),
    },
  ]
  // keepHeight measures the whole frame, and the resulting height is handed to the list. The
  // context carries the refreshes down to the blocks, so it has to enclose the list that draws the
  // sections.
  return (
    <Frame isOld={!compareVersionV6(auth_info.version)} onLayout={keepHeight}>
      <TabRefreshContext value={refreshes}>
        <PeoplePageList
          listRef={page}
          sections={sections}
          stickyKey="search"
          people={list}
          renderTags={renderTags}
          height={height}
          refreshing={refreshing}
          onRefresh={refreshData}
        />
      </TabRefreshContext>
    </Frame>
  )
})
