import { action, computed, makeObservable, observable } from 'mobx'
import { createRef } from 'react'
import type { FlatList } from 'react-native'
import { CircleData } from '@/page/content/circle/company/circleData'

/** How the page of a circle stands on the screen. The lists of its tabs read it too. */
export class CirclePageState extends CircleData {
  /** "tab_page" in the host's tab; otherwise it is a page of its own. */
  pageConfig = 'tab_page'
  react_id = ''
  /** The one list that holds header and tabs. */
  readonly scrollViewRef = createRef<FlatList<unknown>>()
  /** Where each tab was left, by its place. */
  readonly listScrollY: Record<number, number> = {}
  /** All circles and numbers, unfolded over the posts. */
  drawerVisible = false
  circleHeaderVisible = true
  topTopicListCardIsViewable = false
  /** The page shows by itself that it refreshes; no host does. */
  useRnRefresh = false

  constructor() {
    super()
    makeObservable(this, {
      pageConfig: observable,
      react_id: observable,
      getActiveTab: computed,
      drawerVisible: observable,
      circleHeaderVisible: observable,
      topTopicListCardIsViewable: observable,
      useRnRefresh: observable,
      setReactId: action,
      setDrawerVisible: action,
      setCircleHeaderVisible: action,
      setTopTopicListCardIsViewable: action,
      useRnRefreshFuc: action,
      changeTab: action,
      clearMedalInfo: action,
      clearMedalSoulmate: action,
    })
  }

  readonly setReactId = (react_id: string) => {
    this.react_id = react_id
  }

  get getActiveTab() {
    return this.tabs[this.activeTabIndex]
  }

  /** Says which list serves the open tab. While there is no tab there is none. */
  get activeLabel() {
    return this.getActiveTab && Number(this.getActiveTab.label ?? 0)
  }

  readonly setScrollY = (tab: number, offset: number) => {
    this.listScrollY[tab] = offset
  }

  /** Another circle begins at its top. */
  protected goToTop() {
    this.setDrawerVisible(false)
    for (const tab of Object.keys(this.listScrollY)) delete this.listScrollY[Number(tab)]
    this.scrollViewRef.current?.scrollToOffset({ offset: 0, animated: false })
  }

  readonly setDrawerVisible = (visible: boolean) => {
    this.drawerVisible = visible
  }

  readonly setCircleHeaderVisible = (visible: boolean) => {
    this.circleHeaderVisible = visible
  }

  readonly setTopTopicListCardIsViewable = (visible: boolean) => {
    this.topTopicListCardIsViewable = visible
  }

  readonly useRnRefreshFuc = (on: boolean) => {
    this.useRnRefresh = on
  }

  readonly changeTab = (index: number) => {
    if (this.tabs[index]) this.activeTabIndex = index
  }

  /** A medal of this kind is won together with somebody. */
  get showSoulmateGuide() {
    return this.medalInfo.type === 'soulmate'
  }

  readonly clearMedalInfo = () => {
    this.medalInfo = {}
  }

  readonly clearMedalSoulmate = this.clearMedalInfo
}
