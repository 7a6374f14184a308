import { action, computed, makeObservable, observable, observableRef } from 'mobx'
import { createRef } from 'react'
import type { FlatList } from 'react-native'
import { hearAll } from '@/core/events/broadcastOf'
import { getCacheData } from '@/page/content/feed/home/mainFeedCache'
import type { FeedRow } from '@/page/content/feed/home/tabbed/rows'
import { TabbedFeedListStore } from '@/page/content/feed/home/tabbed/TabbedFeedListStore'
import type { ImagePreviewChange } from '@/page/content/feed/list/imagePreviewChanged'
import { FriendFeedBadgeService } from '@/page/content/feed/pages/friendTab/FriendFeedBadgeService'

export interface FriendFeedTab {
  key: string
  title: string
  /** How much is new in it. */
  badge?: number
  listStore: TabbedFeedListStore
}

/** The tab of the member's friends. The other one is for people whom they might get to know. */
export const friendsKey = 'friends'

/** The tabs of the friend feed. They share one list, in which each has a place of its own. */
export class SearchTabsStore {
  tabs: readonly FriendFeedTab[] = [
    { key: friendsKey, title: '好友', listStore: this.feedOf(friendsKey) },
    { key: 'discover_list', title: '发现', listStore: this.feedOf('discover_list') },
  ]
  activeTabIndex = 0
  readonly scrollViewRef = createRef<FlatList<FeedRow>>()
  /** How far each was scrolled, without the search bar above all of them. */
  readonly contentScrollY: number[] = []
  private readonly opened = new Set<string>()

  constructor() {
    makeObservable(this, {
      tabs: observableRef,
      activeTabIndex: observable,
      activeTab: computed,
      switchTab: action,
      setTabBadge: action,
    })
  }

  private feedOf(tabKey: string) {
    const feed = new TabbedFeedListStore()
    feed.setTabKey(tabKey)
    feed.setRootStore(this)
    return feed
  }

  get activeTab() {
    return this.tabs[this.activeTabIndex] as FriendFeedTab
  }

  get activeTabKey() {
    return this.activeTab.key
  }

  /** Those that the member has seen. The others have nothing to keep fresh. */
  get openTabs() {
    return this.tabs.filter(({ key }) => this.opened.has(key))
  }

  switchTab(index: number) {
    const tab = this.tabs[index]
    if (tab?.badge && this.opened.has(tab.key)) {
      this.forceRefresh(tab, 'badge_refresh')
      FriendFeedBadgeService.markSeen()
    }
    this.activeTabIndex = index
    this.open()
  }

  /** Loads the tab in front, once. What an earlier run has kept stands there until then. */
  async open() {
    const { key, listStore } = this.activeTab
    if (this.opened.has(key)) return
    this.opened.add(key)
    if (key === friendsKey) {
      listStore.getHotListTips()
      listStore.fetchTopCardData()
    }
    listStore.initCacheData(await getCacheData(listStore.getCacheKey()))
    listStore.initData('first_load')
  }

  /** Goes to the top of a tab and loads it anew. Nobody sees that of one that is not in front. */
  forceRefresh({ key, listStore }: FriendFeedTab, reason: string) {
    const isActive = key === this.activeTabKey
    if (isActive) this.scrollViewRef.current?.scrollToOffset({ offset: 0, animated: false })
    else
      this.setContentScrollY(
        this.tabs.findIndex(tab => tab.key === key),
        0,
      )
    return listStore.refreshData(reason, isActive)
  }

  setContentScrollY(index: number, offset: number) {
    this.contentScrollY[index] = offset
  }

  setTabBadge(key: string, badge: number) {
    this.tabs = this.tabs.map(tab => (tab.key === key ? { ...tab, badge } : tab))
  }

  clearTabBadge(key: string) {
    this.setTabBadge(key, 0)
  }

  /** All tabs follow their posts, those out of sight too. Answers how to stop. */
  readonly listen = () => hearAll(...this.tabs.map(({ listStore }) => listStore.listen()))

  readonly actionToImgPreviewChange = (change: ImagePreviewChange) => {
    for (const { listStore } of this.tabs) listStore.actionToImgPreviewChange(change)
  }
}
