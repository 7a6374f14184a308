import { omit } from 'es-toolkit'
import { action, makeObservable, observable, runInAction } from 'mobx'
import { feedTab, hostRefresh } from '@/core/events/hostRefresh'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/content/record/feed/FeedIntake'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

/** A feed that is loaded page by page. What the lists differ in they override. */
export abstract class PagedFeedStore<Envelope extends FeedEnvelope = FeedEnvelope> extends FeedListBase {
  refreshing = false
  /** What the latest refresh has brought, in words, for a page that is pulled by itself. */
  refreshTips = ''
  /** The tab of the host in which the list stands. */
  hostType = feedTab
  protected readonly requests = new ListRequests()
  /** A first page without posts is as good as any other, and not the state "empty". */
  protected readonly mayHaveNone: boolean = false
  /** So many pages in a row may bring nothing new, whether the list begins or goes on. */
  protected readonly mostPages: number = 10
  /** Knows the items of the list as it is shown; a first page begins another. */
  protected intake = new FeedIntake()

  constructor() {
    super()
    makeObservable<this, 'loadFirst'>(this, { refreshTips: observable, loadFirst: action, loadMoreData: action })
  }

  /** For callers who name it: the keys of the items that the list has taken in since its first page. */
  get repeated(): ReadonlySet<string> {
    return this.intake.taken
  }

  /** Asks for a page. Beside the number it gets whatever `loadFirst` was given. */
  protected abstract askPage(page: number, reason: string): Promise<Envelope>

  /** The new items of a page, as the list shows them. */
  protected prepareItems(envelope: Envelope, intake: FeedIntake): readonly FeedItem[] {
    return intake.take(envelope)
  }

  /** A first page that the list will show has arrived, as the server sent it. */
  protected onFirstPage(_envelope: Envelope) {}

  /** What the host says after a refresh that has worked. */
  protected tipOf(envelope?: Envelope) {
    return envelope?.pop_text || '加载成功'
  }

  protected override freshItems(feeds: FeedItem[]) {
    return this.intake.take({ feeds })
  }

  protected showItems(items: readonly FeedItem[], isFirst: boolean) {
    this.list = isFirst ? items : [...this.list, ...items]
  }

  /** Its posts may all be gone by now: the list begins with the first page that has any. */
  private async askFirst(reason: string) {
    let envelope = await this.askPage(0, reason)
    // What it says of the list itself, such as its country, later pages need not repeat.
    const ofList = omit(envelope, ['feeds', 'page', 'remain', 'before_id', 'request_id'])
    for (let page = 1; page < this.mostPages && !envelope.feeds?.length && Number(envelope.remain) > 0; page++)
      envelope = { ...ofList, page, ...(await this.askPage(page, 'load_more')) }
    return envelope
  }

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  protected async loadFirst(reason: string) {
    this.beginFirst()
    try {
      const envelope = await this.requests.first(() => this.askFirst(reason))
      if (!envelope) return undefined
      runInAction(() => this.takeFirst(envelope))
      return envelope
    } catch (error) {
      runInAction(() => this.failFirst(failureText(error)))
    }
  }

  readonly loadMoreData = async () => {
    if (!this.hasMore || this.loadMoreStatus === 'loading') return
    this.loadMoreStatus = 'loading'
    try {
      // A page that only repeats what is listed would end the list, though others follow.
      for (let tries = 1; ; tries++) {
        const page = this.page + 1
        const envelope = await this.requests.next(() => this.askPage(page, 'load_more'))
        if (!envelope) return
        if (runInAction(() => this.takeNext({ page, ...envelope }, tries === this.mostPages))) return
      }
    } catch {
      runInAction(() => {
        this.loadMoreStatus = 'error'
      })
    }
  }

  /** Its page is closed: what is still on its way is for nobody. */
  readonly close = () => this.requests.drop()

  /** Loads the first page anew. The host shows what it brought, also when the member did not ask. */
  protected async refresh(reason: string, tellStart: boolean) {
    if (this.refreshing) return
    this.refreshing = true
    if (tellStart) hostRefresh.start(this.hostType)
    let tips = ''
    try {
      const envelope = await this.requests.first(() => this.askFirst(reason))
      // The first load may have given way to this one.
      if (envelope)
        runInAction(() => (envelope.feeds?.length || this.hasNoFirst ? this.takeFirst(envelope) : this.keepList()))
      tips = this.tipOf(envelope)
      return envelope
    } catch (error) {
      tips = failureText(error)
      if (this.isFirstLoading) runInAction(() => this.failFirst(tips))
    } finally {
      this.refreshing = false
      runInAction(() => (this.refreshTips = tips))
      hostRefresh.complete(tips, this.hostType)
    }
  }

  protected get hasMore() {
    return this.remain > 0
  }

  protected get isFirstLoading() {
    return this.loaderStatus === 'loading'
  }

  /** No first page has come yet that a refresh could leave in its place. */
  private get hasNoFirst() {
    return this.isFirstLoading || this.loaderStatus === 'error'
  }

  protected beginFirst() {
    this.loaderStatus = 'loading'
  }

  protected failFirst(text: string) {
    this.loaderStatus = 'error'
    this.loaderErrorMsg = text
  }

  /** A refresh has brought nothing. */
  protected keepList() {
    this.dropNext()
  }

  private takeFirst(envelope: Envelope) {
    this.dropNext()
    if (!envelope.feeds?.length && !this.mayHaveNone) {
      this.loaderStatus = 'empty'
      this.loaderErrorMsg = '没有数据'
      return
    }
    this.onFirstPage(envelope)
    this.intake = new FeedIntake()
    this.showItems(this.prepareItems(envelope, this.intake), true)
    this.takePosition({ page: 0, ...envelope })
    this.loaderStatus = 'success'
    this.loadMoreStatus = this.remain > 0 ? 'success' : 'empty'
  }

  /** A first page has come: the next page that was on its way is void. */
  private dropNext() {
    if (this.loadMoreStatus === 'loading') this.loadMoreStatus = 'success'
  }

  /** Answers whether the search for a next page has ended. */
  private takeNext(envelope: Envelope, isLast: boolean) {
    const items = this.prepareItems(envelope, this.intake)
    this.takePosition(envelope)
    const goesOn = items.length === 0 && this.remain > 0 && !isLast
    if (goesOn) return false
    this.showItems(items, false)
    this.loadMoreStatus = items.length > 0 && this.remain > 0 ? 'success' : 'empty'
    return true
  }

  /** Where the envelope stands in the whole. */
  private takePosition({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }
}

const failureText = (error: unknown) => err_to_msg(error, '加载失败')
