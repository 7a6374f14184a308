import { mapValues } from 'es-toolkit'
import { computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import { dimensionOf, findAiRankTab, getAiRankTabKey, isDailyHot } from '@/page/content/hot/ai/aiRankTabs'
import {
  type AiProduct,
  type AiRankTab,
  getAiCategoryRank,
  getAiDailyPosts,
  getAiRankTabs,
} from '@/page/content/hot/hotApi'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface AiRankTabState {
  loaderStatus: LoadStatus
  /** An answer has come once. */
  loaded: boolean
  errorMsg: string
  categoryItems: readonly AiProduct[]
}

const unopened: AiRankTabState = { loaderStatus: 'loading', loaded: false, errorMsg: '', categoryItems: [] }
const mostProducts = 10
const noReason = '加载失败'

/** Ranks of AI products by what they are for, beside the posts about AI: those are the store's own list. */
export class AiProductRankStore extends PagedFeedStore {
  tabs: readonly AiRankTab[] = []
  activeTabIndex = 0
  /** Of the tabs themselves. */
  pageLoaderStatus: LoadStatus = 'loading'
  /** Of the tabs that were opened, by their keys. */
  ranks: Readonly<Record<string, AiRankTabState>> = {}
  /** The latest opening, and the latest load of each rank: what was asked for earlier does not count. */
  initRequestSeq = 0
  requestSeqMap: Readonly<Partial<Record<string, number>>> = {}
  private requestCount = 0
  initAiRankTab = ''
  private readonly earlierPosts = new WeakSet<FeedItem>()

  constructor() {
    super()
    makeObservable(this, {
      tabs: observableRef,
      activeTabIndex: observable,
      pageLoaderStatus: observable,
      ranks: observableRef,
      activeTab: computed,
    })
    this.loaderErrorMsg = noReason
  }

  private readonly put = (fields: Partial<AiProductRankStore>) => runInAction(() => Object.assign(this, fields))

  get activeTab(): AiRankTab | undefined {
    return this.tabs[this.activeTabIndex]
  }

  /** Loads the tabs, and the one that is named by its key or name. Without one the same is opened again. */
  readonly init = async (tab?: string) => {
    this.initAiRankTab = tab || (this.activeTab ? getAiRankTabKey(this.activeTab) : this.initAiRankTab)
    this.close()
    const request = ++this.initRequestSeq
    const unopenedPosts = { list: [], loaderStatus: 'loading' } as const
    this.put({ pageLoaderStatus: 'loading', loaderErrorMsg: noReason, ranks: {}, requestSeqMap: {}, ...unopenedPosts })
    try {
      const tabs = (await getAiRankTabs()) ?? []
      if (request !== this.initRequestSeq) return
      this.put({
        tabs,
        activeTabIndex: findAiRankTab(tabs, this.initAiRankTab),
        pageLoaderStatus: tabs.length > 0 ? 'success' : 'empty',
      })
      await this.loadActiveTab(true)
    } catch (error) {
      if (request === this.initRequestSeq)
        this.put({ pageLoaderStatus: 'error', loaderErrorMsg: err_to_msg(error, noReason) })
    }
  }

  readonly retryPage = () => this.init()
  readonly retryActiveTab = () => this.loadActiveTab(true)

  readonly changeTab = (index: number) => {
    if (index === this.activeTabIndex) return
    this.put({ activeTabIndex: index })
    this.loadActiveTab()
  }

  /** A tab that is here or on its way is left alone, unless it is to begin anew. */
  readonly loadActiveTab = async (force = false) => {
    const { activeTab: tab } = this
    if (!tab) return
    const key = getAiRankTabKey(tab)
    const { loaded, loaderStatus } = this.getTabStateSnapshotByKey(key)
    if (!force && key in this.ranks && (loaded || loaderStatus === 'loading')) return
    this.setTabState(key, force ? unopened : {})
    await (isDailyHot(tab) ? this.loadDailyHot(false, false, tab) : this.loadCategoryRank(tab))
  }

  readonly loadCategoryRank = async (tab = this.activeTab) => {
    if (!tab || isDailyHot(tab)) return
    const key = getAiRankTabKey(tab)
    const request = ++this.requestCount
    this.requestSeqMap = { ...this.requestSeqMap, [key]: request }
    this.setTabState(key, { loaderStatus: 'loading' })
    const take = (state: Partial<AiRankTabState>) => {
      if (this.requestSeqMap[key] === request) this.setTabState(key, state)
    }
    try {
      const products = (await getAiCategoryRank({ rank_dimension: dimensionOf(tab) })) ?? []
      take({
        categoryItems: products.slice(0, mostProducts),
        loaded: true,
        loaderStatus: products.length > 0 ? 'success' : 'empty',
      })
    } catch (error) {
      take({ loaderStatus: 'error', errorMsg: err_to_msg(error, noReason) })
    }
  }

  /** The posts about AI from the start, or those before them. What has failed is asked for again only to retry it. */
  readonly loadDailyHot = async (loadMore = false, retry = false, tab = this.activeTab) => {
    if (!tab || !isDailyHot(tab)) return
    if (!loadMore) {
      this.put({ list: [] })
      await this.loadFirst('')
    } else if (retry || this.loadMoreStatus === 'success') await this.loadMoreData()
  }

  readonly getTabStateSnapshotByKey = (key: string) => {
    const isDaily = key === 'daily_hot'
    const { list, loaderStatus, loaderErrorMsg, loadMoreStatus } = this
    const earlier = list.findIndex(post => this.earlierPosts.has(post))
    const today = earlier < 0 ? list.length : earlier
    const hasAnswer = loaderStatus === 'success' || loaderStatus === 'empty'
    return {
      ...unopened,
      ...this.ranks[key],
      ...(isDaily && { loaderStatus, loaded: hasAnswer, errorMsg: loaderErrorMsg }),
      dailyItems: isDaily ? list.slice(0, today) : [],
      historyItems: isDaily ? list.slice(today) : [],
      historyHasMore: isDaily && loadMoreStatus !== 'empty',
      loadingMore: isDaily && loadMoreStatus === 'loading',
      loadMoreStatus,
    }
  }

  /** For callers who name it. */
  get tabStates() {
    return mapValues(this.ranks, (_rank, key) => this.getTabStateSnapshotByKey(key))
  }

  private setTabState(key: string, change: Partial<AiRankTabState>) {
    this.put({ ranks: { ...this.ranks, [key]: { ...unopened, ...this.ranks[key], ...change } } })
  }

  protected override askPage(page: number) {
    return askWithFeedNews(async () => {
      const { daily = [], history = [], remain } = await getAiDailyPosts({ page })
      for (const post of history) this.earlierPosts.add(post)
      return { feeds: [...daily, ...history], remain }
    })
  }
}
