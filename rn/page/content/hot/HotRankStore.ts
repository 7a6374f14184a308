import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { isIOS } from '@/core/device/isIOS'
import { hostRefresh } from '@/core/events/hostRefresh'
import { KeltoNative } from '@/core/host/KeltoNative'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'
import type { Channel } from '@/core/share/ShareConfig'
import { getUserSubscribe } from '@/page/content/circle/api/companyCircleApi'
import { getHotTabsApi, type HotRankTab } from '@/page/content/hot/hotApi'
import { hotShareRows } from '@/page/content/hot/hotShareRows'
import { HotMainListStore } from '@/page/content/hot/main/HotMainListStore'
import { TabStores } from '@/page/content/hot/TabStores'
import { ContentShareHelper } from '@/page/post/actions/contentShare'

/** The place of the hot list in the host's home. */
export const hotTab = 702

/** How the hot list was opened. */
interface SceneInfo {
  pageName?: string
  scene?: string
}

/** The first tab stands in for one that is not there. */
const placeOf = (tabs: readonly HotRankTab[], isWanted: (tab: HotRankTab) => boolean) =>
  Math.max(0, tabs.findIndex(isWanted))

/** One that only leads elsewhere has nothing to show here. */
const hasPane = ({ target }: HotRankTab) => !target

/** The tabs of the hot list, and what each of them holds. */
export class HotRankStore extends TabStores {
  initLoaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  tabsData: readonly HotRankTab[] = []
  activeTabIndex = 0
  /** Grows with each refresh: the panes of the tabs that begin anew are others then. */
  round = 0
  refreshing = false
  /** What the latest refresh brought, in words, for a page that is pulled by itself. */
  refreshTips = ''
  showSubscribeEntry = false
  /** Where the tab in front is to be shared as a picture; 0 for nowhere. */
  shareToChannel: Channel | 0 = 0
  readonly mainListStore = new HotMainListStore()
  readonly supportShareMap: readonly (string | undefined)[] = ['main', 'creator_rank_list', 'ai_tool_rank']
  /** The page has a spinner of its own. */
  useRnRefresh = false
  sceneInfo: SceneInfo = {}
  private readonly requests = new ListRequests()

  constructor() {
    super()
    makeObservable(this, {
      initLoaderStatus: observable,
      loaderErrorMsg: observable,
      tabsData: observableRef,
      activeTabIndex: observable,
      round: observable,
      refreshing: observable,
      refreshTips: observable,
      showSubscribeEntry: observable,
      shareToChannel: observable,
      curTab: computed,
    })
  }

  private readonly put = (fields: Partial<HotRankStore>) => runInAction(() => Object.assign(this, fields))

  get curTab(): HotRankTab | undefined {
    return this.tabsData[this.activeTabIndex]
  }

  get shareChannel() {
    return hotShareRows()
  }

  readonly initData = async (tabId = '01', category_id = '') => {
    this.put({ initLoaderStatus: 'loading' })
    // A refresh that is on its way brings them too, and tells the host what came of it.
    if (this.refreshing) return
    try {
      await this.requests.first(
        () => getHotTabsApi({ category_id }),
        ({ tabs = [] }) => this.takeTabs(tabs, tabId),
      )
    } catch (error) {
      this.failFirst(err_to_msg(error, '加载失败'))
    }
  }

  /** Loads everything anew. Unless the host did so already, it is told that a refresh begins. */
  readonly refreshData = async (tellStart = false) => {
    if (this.refreshing) return
    const activeTabIndex = placeOf(this.tabsData, hasPane)
    this.put({ ...new TabStores(), refreshing: true, activeTabIndex, round: this.round + 1 })
    if (tellStart && !this.useRnRefresh) hostRefresh.start(hotTab)
    let tips = '加载成功'
    try {
      await this.requests.first(
        () => getHotTabsApi(),
        ({ tabs = [] }) => {
          // The posts may be late, but a failure must not pass for the success that was told.
          this.mainListStore.refreshList().catch(toast_error_handler)
          this.takeTabs(tabs)
        },
      )
    } catch (error) {
      tips = err_to_msg(error, '加载失败')
      if (this.initLoaderStatus === 'loading') this.failFirst(tips)
    }
    this.put({ refreshing: false, ...(this.useRnRefresh && { refreshTips: tips }) })
    if (!this.useRnRefresh) hostRefresh.complete(tips, hotTab)
  }

  private takeTabs(tabs: readonly HotRankTab[], tabId?: string) {
    runInAction(() => {
      this.initLoaderStatus = 'success'
      if (tabs.length === 0) return
      this.tabsData = tabs
      if (tabId !== undefined) this.activeTabIndex = placeOf(tabs, ({ id }) => id === tabId)
      if (!this.curTab || this.curTab.target) this.activeTabIndex = placeOf(tabs, hasPane)
      this.updateTabBadge()
    })
  }

  private failFirst(loaderErrorMsg: string) {
    this.put({ initLoaderStatus: 'error', loaderErrorMsg })
  }

  readonly changeTab = (index: number) => {
    this.put({ activeTabIndex: index })
    this.updateTabBadge()
  }

  /** What a tab announces is seen once it is open. */
  readonly updateTabBadge = () => {
    const { curTab } = this
    if (curTab?.badge)
      this.put({ tabsData: this.tabsData.map(tab => (tab === curTab ? { ...tab, badge: undefined } : tab)) })
  }

  readonly useRnRefreshFuc = (useRnRefresh: boolean) => {
    this.useRnRefresh = useRnRefresh
  }

  readonly setSceneInfo = (scene: SceneInfo) => {
    this.sceneInfo = { ...this.sceneInfo, ...scene }
    this.getSubscribeInfo(scene.pageName)
  }

  readonly getSubscribeInfo = async (pageName?: string) => {
    if (isIOS() || !KeltoNative.openSubscribeDialog) return
    const source = pageName === 'hot_posts_lv2' ? 2 : 1
    const { is_show } = await getUserSubscribe({ source }).catch(() => ({ is_show: false }))
    if (is_show) this.put({ showSubscribeEntry: true })
  }

  readonly subscribe = (react_id: string) => {
    if (!KeltoNative.openSubscribeDialog) return toast('请更新版本')
    KeltoNative.openSubscribeDialog(react_id, 'hot_posts_push_sub', answer => {
      if (answer === 'true') this.put({ showSubscribeEntry: false })
    })
  }

  readonly shareAsImage = (channel: Channel | 0 = 0) => this.put({ shareToChannel: channel })

  readonly shareIamge = (image: string, share_channel: Channel) =>
    ContentShareHelper.ContentShareImage({ context: { react_id: '' }, image, share_channel, fr: 'hot_rank' })
}
