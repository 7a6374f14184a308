/*
 * Draws one tab of friends' posts from the store it is given, and ties that store to its
 * surroundings while the tab is mounted: further cards, the member's own posts and the store's own
 * listeners. It also marks the friend badge as seen, on mounting and on each pull. What stands in
 * an empty list depends on the tab.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import BirthdayBlock from '@/page/content/feed/pages/birthday/BirthdayBlock'
import AggregateCardRow from '@/page/content/feed/pages/friend/AggregateCardRow'
import type { FriendFeedListStore } from '@/page/content/feed/pages/friend/FriendFeedListStore'
import { FrinedFeedEmptyView } from '@/page/content/feed/pages/friend/FrinedFeedEmptyView'
import { FRIEND_FEED_EMPTY_TYPE } from '@/page/content/feed/pages/friend/friendFeedEmpty'
import { useFriendJobs } from '@/page/content/feed/pages/friend/useFriendJobs'
import { useOwnFriendPosts } from '@/page/content/feed/pages/friend/useOwnFriendPosts'
import { FriendFeedBadgeService } from '@/page/content/feed/pages/friendTab/FriendFeedBadgeService'
import { isNetworkUseV7Style } from '@/page/network/networkTabs'

interface Props {
  /** For the tab bar. */
  tabLabel?: string
  /**
   * Only 'all' is told apart, for the birthday block and the empty view; any other value is
   * handled as the circle.
   */
  tab: string
  dataStore: FriendFeedListStore
  isInUnwillAb?: boolean
}

/**
 * Taken off the service and called on its own, so markSeen must not rely on this.
 */
const { markSeen } = FriendFeedBadgeService

const { CardGap } = makeParts(tokens => ({ CardGap: view({ height: 8, backgroundColor: tokens['bg-page'] }) }))

/**
 * Kept outside the component so that the list gets the same object on each render.
 */
const itemProps = { isV6: true, isAlign: true, isFromFriendFeed: true }

/**
 * Only items with a style87 block are drawn here; undefined leaves the others to the list.
 */
const renderItem = ({ item: { data } }: { item: FeedCardStore }) =>
  data.style87 ? <AggregateCardRow feedData={data} /> : undefined

/** What friends post, in one tab of their page. */
export function FriendFeedTabList({ tab, dataStore, isInUnwillAb }: Props) {
  const { req } = usePageContext()
  useFriendJobs(dataStore)
  useOwnFriendPosts(dataStore)
  // The result of listen() is returned as the effect's cleanup, so listening ends when the tab
  // goes or gets another store.
  useEffect(() => dataStore.listen(), [dataStore])
  // Without the V7 style the badge is marked at once. With it the mark waits 800 ms on iOS and
  // 1000 ms elsewhere, and leaving earlier cancels the timer.
  useEffect(() => {
    if (!isNetworkUseV7Style(req)) return markSeen()
    ping({ event_name: 'network_v7_friend_feed_badge_track', action: 'call_first_force' })
    // The tab beneath, which shows the badge, is out of sight by then.
    const timer = setTimeout(markSeen, isIOS() ? 800 : 1000)
    return () => clearTimeout(timer)
  }, [req])

  // An empty circle has two possible reasons that the list cannot tell apart, so ACQUAINT_CHECK
  // leaves the question to the empty view. For all friends the reason is already settled as
  // NO_FEED.
  const { ACQUAINT_CHECK, NO_FEED } = FRIEND_FEED_EMPTY_TYPE
  return (
    <FeedListWithLoader
      dataStore={dataStore}
      onPullRefreshData={markSeen}
      itemProps={itemProps}
      renderItem={renderItem}
      ListHeaderComponent={tab === 'all' ? BirthdayBlock : null}
      ItemSeparatorComponent={CardGap}
      isInUnwillAb={isInUnwillAb}
      listEmptyView={() =>
        tab === 'all' ? (
          <>
            <BirthdayBlock />
            <FrinedFeedEmptyView type={NO_FEED} />
          </>
        ) : (
          <FrinedFeedEmptyView type={ACQUAINT_CHECK} />
        )
      }
    />
  )
}
