/*
 * Decides what is loaded again when the member comes back to the friend feeds, pulls them down or
 * changes their own record. Signals of a return go through one short timer, which ends in
 * comeBack; that reads the marks gathered in a ref and goes through the tabs opened so far. A
 * return from a post or a picture changes nothing, so the reading place stays. The hook also
 * subscribes to posts through useFriendPosts and opens the first tab on mount.
 */
import { use, useEffect, useRef, useState } from 'react'
import { networkTabTapped } from '@/core/events/networkTabTapped'
import { usePageSwitch } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { basicInfoChanged } from '@/core/events/userInfoChanged'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { onVisitorCardPageDisappear } from '@/page/content/feed/home/tabbed/tasksCardShows'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import type { FriendBadgeStore } from '@/page/content/feed/pages/friendTab/FriendBadgeStore'
import { FriendFeedBadgeService } from '@/page/content/feed/pages/friendTab/FriendFeedBadgeService'
import {
  type FriendFeedTab,
  friendsKey,
  type SearchTabsStore,
} from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { useFriendPosts } from '@/page/content/feed/pages/friendTab/useFriendPosts'
import { expChanged } from '@/page/person/editExperience'

const route = record({ disableBadge: number })

/** The host tells of a return, and of the pages between which the member went, in either order. */
const untilBothAreTold = 100

/** Whoever comes back from these reads on. */
const lookedAt = ['platform_common_img_preview', 'feed_detail_page']

/** Keeps the friend feeds fresh. Answers what the card at their top goes by, and what to do before it opens visitors. */
export function useFriendFeedEvents(tabs: SearchTabsStore, badgeStore: FriendBadgeStore) {
  const { react_id } = usePageContext()
  const disableBadge = useRoute(route).disableBadge === 1
  const { appState } = use(PageStateContext)
  const [shows, setShows] = useState({ hostResumeCount: 0, avatarRefreshKey: 0 })
  // Marks live in a ref because they are set between renders by callbacks, and none of them should
  // cause a render.
  const state = useRef({ isFromPost: false, hasOpenedVisitors: false, wasAwayLong: false }).current
  /** The tabs that still show what fitted the member's earlier record. */
  const userExpChanged = useRef(new Set<string>()).current

  const showNews = (friends: FriendFeedTab, otherwise: () => void) => {
    // One return refreshes the friends at most once: with a badge it happens here, and the
    // caller's own way on runs only without one.
    FriendFeedBadgeService.checkAndLogFriendFeedBadge(react_id, hasBadge => {
      if (hasBadge) tabs.forceRefresh(friends, 'badge_refresh')
      FriendFeedBadgeService.markSeen()
      if (!hasBadge) otherwise()
    })
    FriendFeedBadgeService.syncBadgeInfo()
    badgeStore.onShowNotice()
    ping({ event_name: 'network_v7_friend_feed_badge_track', action: 'send_broadcast' })
  }

  const comeBack = () => {
    // The marks are copied before they are reset, because the rest of this function still needs
    // their values.
    const { isFromPost, hasOpenedVisitors, wasAwayLong } = state
    Object.assign(state, { isFromPost: false, wasAwayLong: false })
    if (isFromPost) return
    // Cleared only after the early exit: a return from a post leaves the visitors mark standing
    // for the next real return.
    state.hasOpenedVisitors = false
    // Number turns the mark into a step: true adds 1 to avatarRefreshKey, false adds 0, while
    // hostResumeCount grows either way.
    setShows(({ hostResumeCount, avatarRefreshKey }) => ({
      hostResumeCount: hostResumeCount + 1,
      avatarRefreshKey: avatarRefreshKey + Number(hasOpenedVisitors),
    }))
    for (const tab of tabs.openTabs) {
      const isFriends = tab.key === friendsKey
      if (isFriends && hasOpenedVisitors) tab.listStore.forceGetCareerData(false)
      const goOn = () => {
        if (isFriends) tab.listStore.getCareerData(false)
        // delete answers whether the mark was there and clears it at once. It stands on its own
        // line because inside the condition below, a long absence would skip it and leave the mark
        // for another refresh.
        const isOutdated = userExpChanged.delete(tab.key)
        if (wasAwayLong || isOutdated) tabs.forceRefresh(tab, 'foreground_refresh')
      }
      // The badge is asked about only for the friends tab in front, and not when the route carries
      // disableBadge=1. In the other cases goOn runs at once.
      if (isFriends && tab === tabs.activeTab && !disableBadge) showNews(tab, goOn)
      else goOn()
    }
  }

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const comeBackSoon = (wasAwayLong: boolean) => {
    // Some hosts tell of a return twice, and the second time there was no absence.
    state.wasAwayLong ||= wasAwayLong
    // Each signal starts the wait anew. With a refresh at 0 ms and a return at 40 ms, comeBack
    // runs once, at 140 ms, and wasAwayLong is still true.
    clearTimeout(timer.current)
    timer.current = setTimeout(comeBack, untilBothAreTold)
  }
  useEffect(() => () => clearTimeout(timer.current), [])
  usePageSwitch(({ kt_page_name = '' }) => {
    // Each page switch overwrites the mark, and one without a page name sets it to false.
    state.isFromPost = lookedAt.includes(kt_page_name)
  })

  /** The member pulls the list down, or taps the tab once more. */
  const pull = () => {
    FriendFeedBadgeService.markSeen()
    const { activeTab } = tabs
    tabs.forceRefresh(activeTab, 'user_refresh')
    if (activeTab.key === friendsKey) activeTab.listStore.fetchTopCardData(false)
  }
  const { contentConfig } = useFeedListPage({
    store: tabs,
    tabName: tabs.activeTabKey,
    hostType: 703,
    // Only a member's own refresh acts at once; other reasons count as a long absence and wait for
    // the page switch.
    onRefresh: reason => (reason === 'user_refresh' ? pull() : comeBackSoon(true)),
    onReturn: () => comeBackSoon(false),
    onLeave({ background }) {
      // Told too late for the last return, it says nothing about the next.
      state.isFromPost = false
      if (!background) onVisitorCardPageDisappear()
    },
  })
  useFriendPosts(tabs, contentConfig)

  const noteChange = () => {
    // Tabs not opened yet need no mark, as their first load is still to come.
    for (const { key } of tabs.openTabs) userExpChanged.add(key)
  }
  useBroadcast(expChanged, noteChange)
  useBroadcast(basicInfoChanged, noteChange)
  useBroadcast(networkTabTapped, ({ tag }) => {
    if (tag === 'contact_tab_refresh' && appState === 'running') tabs.forceRefresh(tabs.activeTab, 'foreground_refresh')
  })

  useEffect(() => {
    // open does nothing for a tab it has already opened, so running this effect again does not
    // load it twice.
    tabs.open()
    FriendFeedBadgeService.markSeen()
    return badgeStore.initFriendsBadge(react_id)
  }, [tabs, badgeStore, react_id])

  return {
    ...shows,
    pull,
    noteVisitorsOpened() {
      state.hasOpenedVisitors = true
    },
  }
}
