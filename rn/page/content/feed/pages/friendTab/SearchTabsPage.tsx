/*
 * Draws the friend feed page: tabs and icons in a bar, a status bar, one list with its header, and
 * a notice bubble. The tab store holds which tab is in front, and the list, the snap object and
 * the badge store all work on that same instance. The events hook links it to the page's life and
 * hands back the pull action and the values for the header. As an observer, the component draws
 * again when the tabs or the active index change.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TopTabs } from '@/components/tab/TopTabs'
import { TrackScope } from '@/core/exposure/TrackScope'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { FriendBadgeStore } from '@/page/content/feed/pages/friendTab/FriendBadgeStore'
import { FriendFeedHeader } from '@/page/content/feed/pages/friendTab/FriendFeedHeader'
import { FriendFeedIcons } from '@/page/content/feed/pages/friendTab/FriendFeedIcons'
import { FriendNoticeBubble } from '@/page/content/feed/pages/friendTab/FriendNoticeBubble'
import { NetworkFriendFeedList } from '@/page/content/feed/pages/friendTab/NetworkFriendFeedList'
import { SearchBarSnap } from '@/page/content/feed/pages/friendTab/SearchBarSnap'
import { SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { useFriendFeedEvents } from '@/page/content/feed/pages/friendTab/useFriendFeedEvents'
import { SocialStatusBar } from '@/page/network/circle/SocialStatusBar'

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  store?: SearchTabsStore
}

const { Frame, Bar, Tabs } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
  Bar: view({ flexDirection: 'row', alignItems: 'center', backgroundColor: tokens['bg-card'] }),
  Tabs: view({ flex: 1 }),
}))

/** What friends write, and in a second tab what others do whom the member might get to know. */
const SearchTabsPage = observer(function SearchTabsPage({ store: given }: Props) {
  const context = usePageContext()
  // The initializer runs once per mount, so a different store given later is ignored. The two
  // objects below keep pointing at this one.
  const [store] = useState(() => given ?? new SearchTabsStore())
  const [snap] = useState(() => new SearchBarSnap(store, context.auth_info.version))
  const [badgeStore] = useState(() => new FriendBadgeStore(store, snap))
  // The effect hands over close itself as the cleanup, so it runs when the page goes, and React
  // calls it without a receiver.
  useEffect(() => snap.close, [snap])
  // What is left in shows are the two counters hostResumeCount and avatarRefreshKey, spread into
  // the header below.
  const { pull, noteVisitorsOpened, ...shows } = useFriendFeedEvents(store, badgeStore)

  const openVisitors = () => {
    // Noted before leaving, since the next return reads this mark to decide whether the career
    // data and the avatars are loaded again.
    noteVisitorsOpened()
    openSchemaThrottle(context, screenRoute('NewVisitHistoryView'))
  }
  return (
    <TrackScope page="network_friend_feed_list">
      <Frame>
        <Bar>
          <Tabs>
            <TopTabs tabs={store.tabs} activeIndex={store.activeTabIndex} onTabClick={snap.handleTabClick} />
          </Tabs>
          <FriendFeedIcons />
        </Bar>
        <SocialStatusBar />
        <NetworkFriendFeedList
          rootStore={store}
          snap={snap}
          onPull={pull}
          header={<FriendFeedHeader {...shows} rootStore={store} snap={snap} onCareerCardButtonPress={openVisitors} />}
        />
        <FriendNoticeBubble badgeStore={badgeStore} />
      </Frame>
    </TrackScope>
  )
})

export default SearchTabsPage
