import { omit } from 'es-toolkit'
import { makeObservable, observableRef, runInAction } from 'mobx'
import { getHotListTipsApi, type HotListTips } from '@/page/content/feed/home/homeRequests'
import { KeptFeeds } from '@/page/content/feed/home/KeptFeeds'
import { getPublishEntrance } from '@/page/content/feed/home/publishGuide'
import { withRouteAd } from '@/page/content/feed/home/routeAd'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const count = 10

/** The home feed. */
export class MainFeedListStore extends PublishTaskListStore {
  page_tab = 'explore_list'
  /** What the push said that led here, until a first page was asked for with it. */
  pushParams?: Record<string, unknown>
  hotListTips: HotListTips | undefined = undefined
  /** The ad with which the page was opened. */
  cache_ads?: FeedItem
  readonly kept = new KeptFeeds()
  /** The first page that was asked for last has not come, or not yet. */
  private isFirstMissing = false

  constructor() {
    super()
    makeObservable(this, { hotListTips: observableRef })
  }

  get hasPushParams() {
    return this.pushParams !== undefined
  }

  /** Nothing is on its way, and there is nothing to show or the last try has failed. */
  get needsLoad() {
    const isLoading = this.refreshing || this.loaderStatus === 'loading'
    return !isLoading && (this.list.length === 0 || this.isFirstMissing)
  }

  readonly initData = (reason: string) => this.loadFirst(reason)

  /** The first load of a page, and each further try while it shows nothing. */
  readonly initFromStart = () => this.initData(this.hasPushParams ? 'push_first_load' : 'first_load')

  readonly refreshData = async (reason: string, tellStart = true) => {
    const { pushParams } = this
    await this.refresh(reason, tellStart)
    // A push that came meanwhile found the list busy.
    if (this.pushParams && this.pushParams !== pushParams) await this.refresh('push_refresh', false)
  }

  readonly setPushParams = (query: Record<string, unknown>) => {
    this.pushParams = query
  }

  /** Takes the list that was kept at an earlier start. */
  readonly initCacheData = (envelope: FeedEnvelope = {}, ad?: FeedItem) => {
    const { feeds = [], remain = 0, before_id = 0, request_id } = envelope
    if (feeds.length === 0) return
    if (ad?.newAdStyle) this.cache_ads = ad
    runInAction(() => {
      this.kept.take(envelope)
      this.list = this.intake.take({ feeds: withRouteAd(feeds, ad), request_id }, { is_cache: true })
      Object.assign(this, { remain, before_id, loaderStatus: 'success' })
      this.pages.next = remain > 0 ? 1 : undefined
    })
  }

  /** The member's own post, which has just gone online, is there at the next start too. */
  readonly keepOwnPost = () => {
    const [post] = this.list
    if (post) this.kept.add(omit(post, ['local_task_status', 'local_task_target', 'publish_progress', 'exposed']))
  }

  readonly getHotListTips = async () => {
    const reply = await getHotListTipsApi().catch(() => undefined)
    if (reply) runInAction(() => (this.hotListTips = reply.tip))
  }

  readonly getPublishEntrance = getPublishEntrance

  /** Nor is it back at the next start. */
  override deleteGossip(post: { id?: FeedItem['id'] }) {
    super.deleteGossip(post)
    this.kept.deleteGossip(post)
  }

  protected override async askPage(page: number, reason: string) {
    const wanted = { page_tab: this.page_tab, reason, page, count }
    if (page > 0) return getFeedListApi(wanted)
    const { pushParams } = this
    this.isFirstMissing = true
    const envelope = await getFeedListApi({ ...wanted, pushParams })
    this.isFirstMissing = false
    if (this.pushParams === pushParams) this.pushParams = undefined
    return envelope
  }

  protected override onFirstPage(envelope: FeedEnvelope) {
    this.kept.keep(envelope)
  }
}
