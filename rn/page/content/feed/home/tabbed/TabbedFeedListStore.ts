import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { hostRefresh } from '@/core/events/hostRefresh'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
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
import { feedPage } from '@/page/content/feed/list/feedPage'
import { type ImagePreviewChange, tellCards } from '@/page/content/feed/list/imagePreviewChanged'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const count = 10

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
  private reason = ''
  private readonly pages = new StorePages(this, {
    ask: async page => {
      if (page === 0) this.newcomers = []
      const reason = page > 0 ? 'load_more' : this.reason
      return feedPage(await getFeedListApi({ page_tab: this.tabKey, reason, page, count }), page)
    },
    take: (envelope, isFirst) => (isFirst ? this.takeFirst(envelope) : this.takeNext(envelope)),
  })
  private readonly news = cardNews(() => this.cards)

  private get cards() {
    return this.mergedFeeds.filter(row => row instanceof FeedCardStore)
  }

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

  /** The member liked, shared or commented in the host's picture viewer. */
  readonly actionToImgPreviewChange = (change: ImagePreviewChange) => tellCards(this.cards, change)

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
    this.reason = reason
    this.isInitialLoading = true
    try {
      const envelope = await this.pages.askFirst()
      return envelope?.pop_text || '加载成功'
    } catch (error) {
      return err_to_msg(error, '加载失败')
    } finally {
      this.isInitialLoading = false
    }
  }

  readonly loadMoreData = async () => {
    const { rootStore, tabKey } = this
    const isHidden = rootStore !== undefined && rootStore.activeTabKey !== tabKey
    if (this.isInitialLoading || isHidden) return
    await this.pages.loadMore()
    if (this.loadMoreStatus === 'error') this.is_continue_empty = 0
    if (this.loadMoreStatus !== 'empty' || this.remain <= 0) return
    // The first search in vain is not the end.
    this.is_continue_empty += 1
    if (this.is_continue_empty === 1) runInAction(() => (this.loadMoreStatus = 'success'))
  }

  /** Takes the list that was kept at an earlier start. */
  readonly initCacheData = (envelope: FeedEnvelope = {}, ad?: FeedItem) => {
    const { feeds = [], remain = 0, before_id = 0, request_id } = envelope
    if (feeds.length === 0) return
    this.kept.take(envelope)
    this.list = js2MobxFeeds(this.intake.take({ feeds: withRouteAd(feeds, ad), request_id }))
    Object.assign(this, { remain, before_id, loaderStatus: 'success', is_cache_data: true })
    this.pages.next = remain > 0 ? 1 : undefined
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

  private takeFirst(envelope: FeedEnvelope) {
    if (!envelope.feeds?.length) {
      if (!this.pages.isShown) this.loaderErrorMsg = '没有数据'
      return false
    }
    this.kept.keep(envelope)
    this.intake = new FeedIntake()
    const items = this.intake.take(envelope)
    const isMissing = (item: FeedItem) => item.id && this.intake.add(item)
    const missing = this.newcomers.filter(row => this.list.includes(row) && isMissing(itemOf(row)))
    this.list = [...missing, ...js2MobxFeeds(items)]
    this.is_cache_data = false
    this.dropOnline(items)
    this.takePosition(envelope)
    return true
  }

  private takeNext(envelope: FeedEnvelope) {
    const fresh = this.intake.take(envelope)
    this.takePosition(envelope)
    if (fresh.length > 0) this.list = [...this.list, ...js2MobxFeeds(fresh)]
    return fresh.length > 0
  }

  private takePosition({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }
}
