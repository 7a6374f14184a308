import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { compareVersion } from '@/core/version/compareVersion'
import type { SearchTabsStore } from '@/page/content/feed/pages/friendTab/SearchTabsStore'

type Timer = ReturnType<typeof setTimeout> | undefined

/** A list that has not moved for so long has come to rest, in milliseconds. */
const rest = 100
/** As long as the list takes to scroll by itself. */
const snapTime = 300
/** The host hears of a bar that moves no more often than this, and of no smaller steps, in hundredths. */
const interval = 20
const step = 3

/**
 * The search bar at the top of the list that the tabs share. It never stays half open, goes along from tab to tab, and the
 * host knows how much of it is hidden: it shows a search button of its own instead.
 */
export class SearchBarSnap {
  curScrollY = 0
  /** 0 until it is measured. */
  searchBarHeight = 0
  isAutoSnapping = false
  lastNotifiedAlpha = -1
  /** Waits for its turn. */
  pendingAlpha = -1
  private isDragged = false
  private restTimer: Timer
  private snapTimer: Timer
  private visibilityTimer: Timer
  private scrollTimer: Timer

  constructor(
    private readonly tabs: SearchTabsStore,
    private readonly version = '0.0.0',
  ) {}

  readonly measure = (height: number) => {
    this.searchBarHeight = height
    this.tellHidden()
  }

  readonly onScroll = (offset: number) => {
    this.curScrollY = offset
    this.tellHidden()
    this.waitForRest()
  }

  readonly onDrag = (isDragged: boolean) => {
    this.isDragged = isDragged
    // The finger has stopped the list on its way.
    clearTimeout(this.snapTimer)
    this.isAutoSnapping = false
    this.waitForRest()
  }

  private waitForRest() {
    clearTimeout(this.restTimer)
    if (!this.isDragged) this.restTimer = setTimeout(() => this._snapSearchBar(), rest)
  }

  private tellHidden() {
    if (this.searchBarHeight <= 0) return
    this.notifySearchBarVisibility(Math.min(1, Math.max(0, this.curScrollY / this.searchBarHeight)))
  }

  _snapSearchBar() {
    const { searchBarHeight } = this
    if (searchBarHeight <= 0) return
    // The list has stopped on its way, or is about to go on.
    if (this.isAutoSnapping) return this.waitForRest()
    const ratio = this.curScrollY / searchBarHeight
    if (ratio <= 0 || ratio >= 1) return
    const hidden = Math.round(ratio)
    this.isAutoSnapping = true
    this.scrollTo(hidden * searchBarHeight, true)
    this.snapTimer = setTimeout(() => {
      this.isAutoSnapping = false
      this.notifySearchBarVisibility(hidden)
    }, snapTime)
  }

  /** From 0, when all of the bar is to be seen, to 1. Only its ends are told at once. */
  notifySearchBarVisibility(hidden: number) {
    const alpha = Math.round(hidden * 100) / 100
    if (alpha === this.lastNotifiedAlpha) return
    if (alpha === 0 || alpha === 1) {
      clearTimeout(this.visibilityTimer)
      this.visibilityTimer = undefined
      this.pendingAlpha = -1
      this.sendSearchBarAlpha(alpha)
      return
    }
    if (Math.round(Math.abs(alpha - this.lastNotifiedAlpha) * 100) < step) return
    this.pendingAlpha = alpha
    this.visibilityTimer ??= setTimeout(() => {
      this.visibilityTimer = undefined
      if (this.pendingAlpha !== this.lastNotifiedAlpha) this.sendSearchBarAlpha(this.pendingAlpha)
    }, interval)
  }

  sendSearchBarAlpha(alpha: number) {
    this.lastNotifiedAlpha = alpha
    if (compareVersion(this.version, '6.7.24') < 0) return
    const name = 'main_tab_recommend_v7_search_visible_notification_key'
    sendBroadcastAtChannel(BroadcastChannelNative, name, { type: 703, alpha })
  }

  /** Each tab comes back where it was left, and the bar stays as open as it is. */
  readonly handleTabClick = (_key: string, index: number) => {
    const { tabs, curScrollY, searchBarHeight } = this
    if (index === tabs.activeTabIndex) return this.scrollTo(0, true)
    const shownBar = Math.min(curScrollY, searchBarHeight)
    tabs.setContentScrollY(tabs.activeTabIndex, Math.max(0, curScrollY - searchBarHeight))
    tabs.switchTab(index)
    // The list has the other rows by then.
    this.scrollTimer = setTimeout(() => this.scrollTo(shownBar + (tabs.contentScrollY[index] ?? 0), false))
  }

  private scrollTo(offset: number, animated: boolean) {
    this.tabs.scrollViewRef.current?.scrollToOffset({ offset, animated })
  }

  readonly close = () => {
    for (const timer of [this.restTimer, this.snapTimer, this.visibilityTimer, this.scrollTimer]) clearTimeout(timer)
  }
}
