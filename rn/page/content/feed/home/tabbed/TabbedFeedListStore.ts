import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { hostRefresh } from '@/core/events/hostRefresh'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { getHotListTipsApi, type HotListTips } from '@/page/content/feed/home/homeRequests'
import { KeptFeeds } from '@/page/content/feed/home/KeptFeeds'
import { getCacheKey } from '@/page/content/feed/home/mainFeedCache'
import { getPublishEntrance } from '@/page/content/feed/home/publishGuide'
import { withRouteAd } from '@/page/content/feed/home/routeAd'
import { type FeedRow, itemOf, js2MobxFeeds } from '@/page/content/feed/home/tabbed/rows'
import { TabbedPostStore } from '@/page/content/feed/home/tabbed/TabbedPostStore'
import { getFeedListApi } from '@/page/content/post/actions/feedRequests'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/content/record/feed/FeedIntake'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

const count = 10

/** So many pages in a row may bring nothing new. */
const mostPages = 10

/** The tab of the host in which friends are. */
const friendsTab = 703

/** One tab of a friend feed. Its rows are card stores. */
export class TabbedFeedListStore extends TabbedPostStore {
  /** Goes out with each request. */
  tabKey = ''
  page_tab = ''
  /** Of all tabs: it knows the one in front. */
  rootStore?: { activeTabKey?: string }
  remain = 0
  before_id: number | string = 0
  loaderErrorMsg = ''
  loadMoreStatus: LoadStatus = 'success'
  refreshing = false
  hotListTips?: HotListTips = undefined
  /** The list that an earlier run has kept is in. */
  is_cache_data = false
  isInitialLoading = false
  /** How many searches for a next page have found none. */
  is_continue_empty = 0
  readonly kept = new KeptFeeds(() => this.getCacheKey())
  private readonly requests = new ListRequests()
  private readonly news = cardNews(() => this.mergedFeeds.filter(row => row instanceof FeedCardStore))

  constructor() {
    super()
    makeObservable(this, {
      remain: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      refreshing: observable,
      hotListTips: observableRef,
      is_cache_data: observable,
      initData: action,
      refreshData: action,
      loadMoreData: action,
      initCacheData: action,
      closeListTips: action,
    })
  }

  readonly setTabKey = (tabKey: string) => {
    this.tabKey = tabKey
  }
  readonly setPageTab = (page_tab: string) => {
    this.page_tab = page_tab
  }
  readonly setRootStore = (rootStore: TabbedFeedListStore['rootStore']) => {
    this.rootStore = rootStore
  }
  readonly getCacheKey = () => getCacheKey(this.tabKey)

  /** Counts and likes, also of posts out of sight. What goes, the page tells. Answers how to stop. */
  readonly listen = () => hearAll(this.news.listen(), this.kept.follow())

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  readonly initData = async (reason: string) => {
    this.loaderStatus = 'loading'
    await this.askFirst(reason)
  }

  /** Loads the first page anew, and says above the list what it has brought; the host may show it too. */
  readonly refreshData = async (reason: string, tellHost = false) => {
    if (this.refreshing) return
    this.refreshing = true
    this.refreshTips = ''
    if (tellHost) hostRefresh.start(friendsTab)
    const tips = await this.askFirst(reason)
    runInAction(() => Object.assign(this, { refreshing: false, refreshTips: tips }))
    if (tellHost) hostRefresh.complete(tips, friendsTab)
  }

  /** Answers what to tell the member. */
  private async askFirst(reason: string) {
    this.isInitialLoading = true
    try {
      const envelope = await this.requests.first(() => this.askPage(0, reason))
      if (envelope) runInAction(() => this.takeFirst(envelope))
      return envelope?.pop_text || '加载成功'
    } catch (error) {
      const text = err_to_msg(error, '加载失败')
      runInAction(() => {
        if (this.loaderStatus === 'loading') this.loaderStatus = 'error'
        this.loaderErrorMsg = text
      })
      return text
    } finally {
      this.isInitialLoading = false
    }
  }

  readonly loadMoreData = async () => {
    const { rootStore, tabKey } = this
    const isHidden = rootStore !== undefined && rootStore.activeTabKey !== tabKey
    if (this.isInitialLoading || isHidden || this.remain <= 0 || this.loadMoreStatus === 'loading') return
    this.loadMoreStatus = 'loading'
    try {
      const found = await this.requests.next(() => this.findNext())
      if (found) runInAction(() => this.takeNext(found))
    } catch {
      runInAction(() => Object.assign(this, { loadMoreStatus: 'error', is_continue_empty: 0 }))
    }
  }

  /** The next page with new items, or the last one that was looked through. */
  private async findNext() {
    // A refresh meanwhile begins another, which has not taken what this search finds.
    const { intake } = this
    for (let tries = 1; ; tries++) {
      const page = this.page + tries
      const envelope = { page, ...(await this.askPage(page, 'load_more')) }
      const feeds = intake.take(envelope)
      if (feeds.length > 0 || tries === mostPages) return { ...envelope, feeds }
    }
  }

  /** Takes the list that was kept at an earlier start. */
  readonly initCacheData = (envelope: FeedEnvelope = {}, ad?: FeedItem) => {
    const { feeds = [], remain = 0, before_id = 0, request_id } = envelope
    if (feeds.length === 0) return
    this.kept.take(envelope)
    this.list = js2MobxFeeds(this.intake.take({ feeds: withRouteAd(feeds, ad), request_id }))
    Object.assign(this, { remain, before_id, loaderStatus: 'success', is_cache_data: true })
  }

  readonly getHotListTips = async () => {
    const reply = await getHotListTipsApi().catch(() => undefined)
    if (reply) runInAction(() => (this.hotListTips = reply.tip))
  }

  readonly closeListTips = () => {
    this.hotListTips = undefined
  }

  readonly getPublishEntrance = getPublishEntrance

  protected override forget(rows: readonly FeedRow[]) {
    for (const row of rows) this.kept.removeItem(itemOf(row))
  }

  private askPage(page: number, reason: string) {
    return getFeedListApi({ page_tab: this.tabKey, reason, page, count })
  }

  private takeFirst(envelope: FeedEnvelope) {
    if (this.loadMoreStatus === 'loading') this.loadMoreStatus = 'success'
    if (!envelope.feeds?.length) {
      if (this.list.length === 0 || this.loaderStatus === 'loading')
        Object.assign(this, { loaderStatus: 'empty', loaderErrorMsg: '没有数据' })
      return
    }
    this.kept.keep(envelope)
    this.intake = new FeedIntake()
    this.list = js2MobxFeeds(this.intake.take(envelope))
    this.takePosition({ page: 0, ...envelope })
    this.loaderStatus = 'success'
    this.loadMoreStatus = this.remain > 0 ? 'success' : 'empty'
  }

  private takeNext({ feeds = [], ...position }: FeedEnvelope) {
    this.takePosition(position)
    this.list = [...this.list, ...js2MobxFeeds(feeds)]
    if (feeds.length === 0) this.is_continue_empty += 1
    this.loadMoreStatus = feeds.length > 0 || this.is_continue_empty === 1 ? 'success' : 'empty'
  }

  private takePosition({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }
}
