import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { CardPages } from '@/page/content/feed/list/CardPages'
import { FeedListActionFirstLoad } from '@/page/content/feed/list/feedListActions'
import { type ImagePreviewChange, imagePreviewChanged, tellCards } from '@/page/content/feed/list/imagePreviewChanged'
import type { ListEntry } from '@/page/content/feed/list/ListEntry'
import { feedDeleted, feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { cardDeleted, gossipDeleted } from '@/page/post/actions/gossipBroadcasts'
import { isOnline } from '@/page/post/actions/isOnline'
import { feedRemoved, feedsInserted } from '@/page/post/actions/scriptEvents'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isGossipItem, isSameItem } from '@/page/record/feed/feedIds'
import { isRemoved, type RemovedPosts } from '@/page/record/feed/removedPosts'

export interface FeedPageParams {
  /** From 0. */
  page?: number
  /** Why the page is wanted. */
  action?: string
  [field: string]: unknown
}

type Id = FeedItem['id']

/**
 * A list whose rows are stores, one for each record. `StoreFeedList` draws it, pulls it down and asks it for more. An heir
 * gives the request, and says with `js2MobxFeeds` what its records become.
 */
export class FeedListStore<Entry extends ListEntry = FeedCardStore, Envelope extends FeedEnvelope = FeedEnvelope> {
  feeds: readonly Entry[] = []
  /** The member's own posts while they are on their way. They stand above the others. */
  publish_task_list: readonly Entry[] = []
  page = 0
  before_id: number | string = 0
  enable_pull_refresh = false
  enable_load_more = false
  /** For the list view, which may show it above the list. */
  second_floor: unknown = undefined
  /** Of the first page; the empty text until one was asked for. Some heirs say "fetching" for loading. */
  loading_status: LoadStatus | 'fetching' | '' = ''
  loading_error_msg = ''
  /** Sent with every request. */
  request_extra: Record<string, unknown> = {}
  protected readonly emptyText: string = '没有数据'
  /** Own posts that came online since the first page was asked for: that page may not have them yet. */
  private newcomers: readonly Entry[] = []
  readonly pages = new CardPages<Envelope>(this, envelope => this.takeFirst(envelope))

  private readonly news = cardNews(() => this.cards)
  private readonly removals = broadcastHandlers(
    on(feedDeleted, post => this.onFeedDeleted(post)),
    on(feedUnwilled, post => this.onFeedDeleted(post)),
    on(gossipDeleted, post => this.onGossipDeleted(post)),
    on(cardDeleted, post => this.onGossipDeleted(post)),
  )

  constructor() {
    makeObservable(this, {
      feeds: observableRef,
      publish_task_list: observableRef,
      mergedFeeds: computed,
      page: observable,
      before_id: observable,
      enable_pull_refresh: observable,
      enable_load_more: observable,
      second_floor: observableRef,
      loading_status: observable,
      loading_error_msg: observable,
      request_extra: observableRef,
      setFeedEnvelop: action,
      appendFeedEnvelop: action,
      setPage: action,
      setFeeds: action,
      enablePullRefresh: action,
      enableLoadMore: action,
      setRequestExtra: action,
      getData: action,
      insertBelow: action,
      _onTaskSuccess: action,
    })
  }

  /** What the view draws. */
  get mergedFeeds(): readonly Entry[] {
    return this.publish_task_list.length > 0 ? [...this.publish_task_list, ...this.feeds] : this.feeds
  }

  /** A list may hold people or jobs too, which nobody announces anything about. */
  private get cards() {
    return this.mergedFeeds.filter((entry): entry is Entry & FeedCardStore => entry instanceof FeedCardStore)
  }

  /** The entries of records. One that has none is left out. */
  js2MobxFeeds(feeds: readonly FeedItem[] = []): readonly Entry[] {
    return feeds.map(createStyleStore).filter(Boolean) as ListEntry[] as Entry[]
  }

  /** The same, as some callers know it. */
  toObservableFeeds(feeds?: readonly FeedItem[]) {
    return this.js2MobxFeeds(feeds)
  }

  setFeedEnvelop(envelope: Envelope) {
    this.feeds = this.js2MobxFeeds(envelope.feeds)
    this.takePosition({ ...envelope, page: envelope.page ?? 0 })
  }

  appendFeedEnvelop(envelope: Envelope) {
    this.feeds = [...this.feeds, ...this.js2MobxFeeds(envelope.feeds)]
    this.takePosition(envelope)
  }

  private takePosition({ page, before_id = 0, remain = 0 }: FeedEnvelope) {
    this.page = page as number
    this.before_id = before_id
    this.enable_load_more = remain > 0
  }

  setPage(page: number) {
    this.page = page
  }

  setFeeds(feeds: readonly Entry[]) {
    this.feeds = feeds
  }

  enablePullRefresh(isEnabled: boolean) {
    this.enable_pull_refresh = isEnabled
  }

  enableLoadMore(isEnabled: boolean) {
    this.enable_load_more = isEnabled
  }

  setRequestExtra(extra: Record<string, unknown> = {}) {
    this.request_extra = extra
  }

  /** Called by pages before their list is drawn for the first time. */
  onPrepareData(..._params: unknown[]) {
    this.enablePullRefresh(true)
  }

  /** Asks for a page. A list without a request of its own has none. */
  async onRefreshData(_params: FeedPageParams): Promise<Envelope | undefined> {
    return undefined
  }

  /** A first page is in the list. */
  protected onFirstPage(_envelope: Envelope) {}

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  async getData(action: string) {
    this.loading_status = 'loading'
    await this.pages.refresh(action)
  }

  readonly beginAnew = () => {
    this.newcomers = []
  }

  private takeFirst(envelope: Envelope & { feeds: readonly FeedItem[] }) {
    const hasNone = envelope.feeds.length === 0
    // Nothing new, unless the server says that there is nothing at all.
    if (hasNone && this.pages.isShown && envelope.total !== 0) return false
    // Those deleted since are not in the list any more.
    const own = this.newcomers.filter(entry => this.feeds.includes(entry))
    this.setFeedEnvelop(envelope)
    this.putFirst(own)
    if (hasNone) this.loading_error_msg = this.emptyText
    this.onFirstPage(envelope)
    return own.length > 0 || undefined
  }

  /** A page may have brought them already. */
  private putFirst(own: readonly Entry[]) {
    const fresh = own.filter(({ data }) => !this.feeds.some(entry => isSameItem(data)(entry.data)))
    if (fresh.length > 0) this.feeds = [...fresh, ...this.feeds]
  }

  /** Own posts that are online stand first, also once a page is here that was asked for earlier. */
  protected showOnline(own: readonly Entry[]) {
    this.newcomers = [...own, ...this.newcomers]
    this.putFirst(own)
  }

  /** The first load, unless there was one. */
  initDataIfNeed(): Promise<unknown> | undefined {
    if (this.feeds.length > 0 || this.loading_status === 'empty' || this.loading_status === 'success') return
    return this.getData(FeedListActionFirstLoad)
  }

  initData() {
    return this.getData(FeedListActionFirstLoad)
  }

  retryInitData() {
    return this.initData()
  }

  /** Follows what other pages do to the same posts, those out of sight too. Answers how to stop. */
  readonly listen = () =>
    hearAll(
      this.news.listen(),
      this.removals.listen(),
      imagePreviewChanged.hear(this.actionToImgPreviewChange),
      feedRemoved.hear(item => this.remove(isSameItem(item))),
      feedsInserted.hear(({ item, feeds }) => this.insertBelow(item, feeds)),
    )

  /** The same for pages that hand over the payloads that they hear. */
  readonly onActionToWebView = (payload: unknown) => {
    this.news.take(payload)
    this.removals.take(payload)
  }

  /** The member liked, shared or commented in the host's picture viewer. */
  readonly actionToImgPreviewChange = (change: ImagePreviewChange) => tellCards(this.cards, change)

  onFeedDeleted(removed: RemovedPosts) {
    this.remove(item => isRemoved(item, removed))
  }

  onGossipDeleted({ id }: { id?: Id }) {
    this.remove(item => isGossipItem(item, id))
  }

  private remove(isGone: (item: FeedItem) => boolean) {
    const gone = new Set<ListEntry>(this.cards.filter(({ data }) => isGone(data)))
    if (gone.size === 0) return
    const left = (entries: readonly Entry[]) => entries.filter(entry => !gone.has(entry))
    runInAction(() => {
      this.feeds = left(this.feeds)
      this.publish_task_list = left(this.publish_task_list)
    })
  }

  /** Posts of the member that are online by now take their place in the list. */
  _onTaskSuccess() {
    const isDone = ({ data }: ListEntry) => isOnline(data)
    const done = this.publish_task_list.filter(isDone)
    if (done.length === 0) return
    this.publish_task_list = this.publish_task_list.filter(entry => !isDone(entry))
    this.showOnline(done)
  }

  insertBelow(item: FeedItem, feeds: FeedItem[]) {
    const card = this.cards.find(({ data }) => isSameItem(item)(data))
    const end = card ? this.feeds.indexOf(card) + 1 : 0
    if (end === 0) return
    // Other lists get the same records, and each has copies of its own.
    const fresh = updateFeedEnvelopHash({ feeds: feeds.map(feed => ({ ...feed })) }).feeds
    this.feeds = [...this.feeds.slice(0, end), ...this.js2MobxFeeds(fresh), ...this.feeds.slice(end)]
  }
}
