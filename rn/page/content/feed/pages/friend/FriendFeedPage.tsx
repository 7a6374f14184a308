import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { useBroadcast } from '@/core/events/useBroadcast'
import { TrackScope } from '@/core/exposure/TrackScope'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { FriendFeedListStore, type FriendTab } from '@/page/content/feed/pages/friend/FriendFeedListStore'
import { FriendFeedTabBar } from '@/page/content/feed/pages/friend/FriendFeedTabBar'
import { FriendFeedTabList } from '@/page/content/feed/pages/friend/FriendFeedTabList'
import { FriendFeedTitleBar } from '@/page/content/feed/pages/friend/FriendFeedTitleBar'
import { circleChanged } from '@/page/network/circle/friendCircle'

const circle = { tab: 'acquaint_friend', title: '好友圈' } as const
const everybody = { tab: 'all', title: '全部好友' } as const

/** What the member's friends post: those in the circle, and all of them. */
export default function FriendFeedPage() {
  const context = usePageContext()
  const field = (name: string) => getReqFieldCompatibility(context.req, name)
  const isOn = (name: string) => [1, '1', true, 'true'].includes(field(name) as string)

  const onlyAcquaintTab = isOn('onlyAcquaintTab')
  const tabs = onlyAcquaintTab ? [circle] : [circle, everybody]
  const opened = field('tab') === 'all' && !onlyAcquaintTab ? 1 : 0
  const [stores] = useState(() => {
    const openStore = (tab: FriendTab, isOpened: boolean) => {
      const store = new FriendFeedListStore()
      // Only the tab that the member came for has the post that was tapped.
      store.initStore({ tab, ...(isOpened && { maxfid: field('maxfid'), maxFidCombined: isOn('maxFidCombined') }) })
      return store
    }
    return tabs.map(({ tab }, index) => openStore(tab, index === opened))
  })
  useBroadcast(circleChanged, () => stores[0]?.getData('foreground_refresh'))

  return (
    <TrackScope page="network_friend_feed_list">
      <Page
        CustomTitleBar={
          <FriendFeedTitleBar
            tabConfigDone
            onlyAcquaintTab={onlyAcquaintTab}
            openAcquaintFriendManage={() => openSchemaThrottle(context, screenRoute('AcquaintFriendManagePage'))}
          />
        }
      >
        <ScrollableTabView initialPage={opened} renderTabBar={() => (onlyAcquaintTab ? null : <FriendFeedTabBar />)}>
          {tabs.map(({ tab, title }, index) => (
            <FriendFeedTabList
              key={tab}
              tabLabel={title}
              tab={tab}
              dataStore={stores[index] as FriendFeedListStore}
              isInUnwillAb={isOn('isInUnwillAb')}
            />
          ))}
        </ScrollableTabView>
      </Page>
    </TrackScope>
  )
}
