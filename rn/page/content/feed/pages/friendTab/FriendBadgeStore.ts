/*
 * Keeps the badge on the friends tab and the one notice for the bubble in step with the host and
 * the publish queue. The listeners that initFriendsBadge sets up feed two sources, failed posts
 * and news, and the computed notice picks between them. A tap closes the bubble and leads to the
 * home feed or to the top of the friends tab. Closing hides what is stored without erasing it, so
 * a later report or onShowNotice brings it back.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx'
import type { ImageSourcePropType } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import {
  type BadgeData,
  FriendFeedBadgeService,
  friendNewsOf,
} from '@/page/content/feed/pages/friendTab/FriendFeedBadgeService'
import type { SearchBarSnap } from '@/page/content/feed/pages/friendTab/SearchBarSnap'
import { friendsKey, type SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'
import { MainPublishQueue } from '@/page/content/publish/status/MainPublishQueue'

export interface FriendNotice {
  icon?: ImageSourcePropType
  /** Pictures of people. */
  icon_list?: readonly string[]
  text: string
}

/** The home feed has the member's posts that could not go online, and sends them again. */
const homeFeed = 'vornkelto://home?hosttype=701'

/** What is new among friends: on the tab, and in a bubble above the list. */
export class FriendBadgeStore {
  /**
   * The explicit undefined makes this an own property before the constructor body runs;
   * makeObservable throws on an observable field that it can't find.
   */
  private failure?: FriendNotice = undefined
  private news?: FriendNotice = undefined
  private isClosed = false

  constructor(
    private readonly tabs: SearchTabsStore,
    private readonly snap: Pick<SearchBarSnap, 'handleTabClick'>,
  ) {
    makeObservable<this, 'failure' | 'news' | 'isClosed'>(this, {
      failure: observableRef,
      news: observableRef,
      isClosed: observable,
      notice: computed,
      onBadgeChanged: action,
      onPublishFailBadgeChanged: action,
      onShowNotice: action,
      onBadgeClicked: action,
    })
  }

  get notice() {
    // A failure covers the news, which show through again once the failure count is back at 0.
    return this.isClosed ? undefined : (this.failure ?? this.news)
  }

  /** Answers how to stop. */
  initFriendsBadge(react_id: string) {
    const handleBadgeChange = (data: BadgeData) => {
      this.onBadgeChanged({ data })
      this.showOnTab(react_id)
    }
    this.showOnTab(react_id)
    FriendFeedBadgeService.syncBadgeInfo()
    return hearAll(
      FriendFeedBadgeService.addBadgeChangeListener(handleBadgeChange).remove,
      FriendFeedBadgeService.addBadgeCallbackListener(handleBadgeChange).remove,
      MainPublishQueue.addPublishFailBadgeListener({
        publishContainer: MainPublishQueue.MainPublishContainer,
        publishTarget: MainPublishQueue.MainPublishTarget,
        onFailBadgeChanged: this.onPublishFailBadgeChanged,
      }).remove,
    )
  }

  private showOnTab(react_id: string) {
    FriendFeedBadgeService.checkAndLogFriendFeedBadge(react_id, (hasBadge, count) => {
      // A dot, told as -1, reaches the tab as 1.
      if (hasBadge) this.tabs.setTabBadge(friendsKey, Math.abs(count))
      else this.tabs.clearTabBadge(friendsKey)
    })
  }

  readonly onBadgeChanged = ({ data }: { data: BadgeData }) => {
    const items = friendNewsOf(data)
    // A message without a badge record leaves the old news standing. One whose items are missing
    // or all count 0 gives an empty list, and that clears them.
    if (!items) return
    const [first] = items
    this.news = first && { text: first.text || '好友有新动态', icon_list: first.icon_list }
    this.isClosed = false
  }

  readonly onPublishFailBadgeChanged = ({ count }: { count: number }) => {
    this.failure = count > 0 ? { icon: MainPublishQueue.FailIcon, text: `${count} 条动态发布失败` } : undefined
    this.isClosed = false
  }

  /** The member is back, and may have forgotten it. */
  readonly onShowNotice = () => {
    this.isClosed = false
  }

  readonly onBadgeClicked = (context: PageContextValue) => {
    this.isClosed = true
    // Same precedence as in notice. This way out neither refreshes the friends nor marks their
    // news as seen.
    if (this.failure) return openSchemaThrottle(context, homeFeed)
    const { tabs, snap } = this
    const friends = tabs.tabs.findIndex(({ key }) => key === friendsKey)
    // The news stand at the top.
    tabs.setContentScrollY(friends, 0)
    // With the friends already in front, handleTabClick would scroll to 0 and uncover the search
    // bar, so it is left out. Otherwise its delayed scroll picks up the 0 stored above.
    if (friends !== tabs.activeTabIndex) snap.handleTabClick(friendsKey, friends)
    // Read after the switch, so that the friends are refreshed and not the tab just left.
    tabs.forceRefresh(tabs.activeTab, 'badge_refresh')
    FriendFeedBadgeService.markSeen()
  }
}
