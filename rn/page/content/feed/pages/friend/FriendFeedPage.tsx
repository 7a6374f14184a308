/*
 * Shows friends' posts in one or two tabs, each with its own store. The route decides which tabs
 * exist, which one opens and which store is told of the tapped post. Tabs and stores are matched
 * by index, so both must keep the same order, with the circle first. A change of the circle's
 * members reloads only the circle's store.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useBroadcast } from '@/core/events/useBroadcast'
import { TrackScope } from '@/core/exposure/TrackScope'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { FriendFeedListStore, type FriendTab } from '@/page/content/feed/pages/friend/FriendFeedListStore'
import { FriendFeedTabBar } from '@/page/content/feed/pages/friend/FriendFeedTabBar'
import { FriendFeedTabList } from '@/page/content/feed/pages/friend/FriendFeedTabList'
import { FriendFeedTitleBar } from '@/page/content/feed/pages/friend/FriendFeedTitleBar'
import { circleChanged } from '@/page/network/circle/friendCircle'

/**
 * What a caller may put in the page's address. The flags are turned into booleans with Boolean()
 * before they go further.
 */
const route = record({ onlyAcquaintTab: flag, tab: text, maxfid: text, maxFidCombined: flag, isInUnwillAb: flag })

const circle = { tab: 'acquaint_friend', title: '好友圈' } as const
const everybody = { tab: 'all', title: '全部好友' } as const

/** What the member's friends post: those in the circle, and all of them. */
export default function FriendFeedPage() {
  const context = usePageContext()
  const { maxfid, maxFidCombined, isInUnwillAb, ...asked } = useRoute(route)
  const onlyAcquaintTab = Boolean(asked.onlyAcquaintTab)
  const tabs = onlyAcquaintTab ? [circle] : [circle, everybody]
  // An index into tabs. Only tab=all with both tabs present gives 1; a missing or unknown tab, or
  // onlyAcquaintTab, gives 0, the circle.
  const opened = asked.tab === 'all' && !onlyAcquaintTab ? 1 : 0
  // The initialiser runs once per mount, so the stores and their loaded posts survive redraws.
  // Creating them in the render body would start with empty lists each time.
  const [stores] = useState(() => {
    const openStore = (tab: FriendTab, isOpened: boolean) => {
      const store = new FriendFeedListStore()
      // Only the tab that the member came for has the post that was tapped.
      store.initStore({ tab, ...(isOpened && { maxfid, maxFidCombined: Boolean(maxFidCombined) }) })
      return store
    }
    return tabs.map(({ tab }, index) => openStore(tab, index === opened))
  })
  // Index 0 is the circle in both layouts. No extra fields are passed, so getData also clears any
  // that were left for the first page.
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
              isInUnwillAb={Boolean(isInUnwillAb)}
            />
          ))}
        </ScrollableTabView>
      </Page>
    </TrackScope>
  )
}
