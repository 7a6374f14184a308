import { makeObservable, observable, runInAction } from 'mobx'
import { feedTab, hostRefresh } from '@/core/events/hostRefresh'
import { StorePages } from '@/core/list/StorePages'
import { err_to_msg } from '@/core/request/RequestError'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { feedPage } from '@/page/content/feed/list/feedPage'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** A feed that is loaded page by page. What the lists differ in they override. */
export abstract class PagedFeedStore<Envelope extends FeedEnvelope = FeedEnvelope> extends FeedListBase {
  refreshing = false
  /** What the latest refresh has brought, in words, for a page that is pulled by itself. */
  refreshTips = ''
  /** Names what members publish from this list. */
  template_id: FeedEnvelope['template_id'] = ''
  /** The tab of the host in which the list stands. */
  hostType = feedTab
  /** A first page without posts is as good as any other, and not the state "empty". */
  protected readonly mayHaveNone: boolean = false
  /** Knows the items of the list as it is shown; a first page begins another. */
  protected intake = new FeedIntake()
  /** Why the first page is asked for. */
  private reason = ''
  /** Own posts that came online since then: that page may not have them yet. */
  protected newcomers: readonly FeedItem[] = []
  protected readonly pages = new StorePages(this, {
    ask: async page => {
      if (page === 0) this.newcomers = []
      return feedPage(await this.askPage(page, page > 0 ? 'load_more' : this.reason), page)
    },
    take: (envelope, isFirst) => (isFirst ? this.takeFirst(envelope) : this.takeNext(envelope)),
  })
  readonly loadMoreData: () => Promise<unknown> = this.pages.loadMore
  readonly close = this.pages.close

  constructor() {
    super()
    makeObservable(this, { refreshing: observable, refreshTips: observable })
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
  protected onFirstPage(_envelope: Envelope, _isRefresh: boolean) {}

  /** A refresh has brought nothing: the list stays as it is. */
  protected onNothingNew() {}

  /** What the host says after a refresh that has worked. */
  protected tipOf(envelope: Envelope) {
    return envelope.pop_text || '加载成功'
  }

  protected override freshItems(feeds: FeedItem[]) {
    return this.intake.take({ feeds })
  }

  protected showItems(items: readonly FeedItem[], isFirst: boolean) {
    this.list = isFirst ? items : [...this.list, ...items]
  }

  /** An own post that is online stands first, also once a page is here that was asked for earlier. */
  protected showOwn(post: FeedItem) {
    this.newcomers = [post, ...this.newcomers]
    this.list = [post, ...this.list]
  }

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  protected loadFirst(reason: string): Promise<Envelope | undefined> {
    runInAction(() => (this.loaderStatus = 'loading'))
    return this.askFirst(reason).catch(() => undefined)
  }

  /** The member has chosen other posts. Those before are gone, and the footer tells how the new ones load. */
  readonly startOver = (): Promise<Envelope | undefined> => {
    runInAction(() => Object.assign(this, { list: [], remain: 0 }))
    return this.pages.startOver()
  }

  /** Loads the first page anew. The host shows what it brought, also when the member did not ask. */
  protected async refresh(reason: string, tellStart: boolean) {
    if (this.refreshing) return
    runInAction(() => (this.refreshing = true))
    if (tellStart) hostRefresh.start(this.hostType)
    let tips = ''
    try {
      const envelope = await this.askFirst(reason)
      // Another load may have taken its place, and nobody knows yet what that brings.
      if (envelope) tips = this.tipOf(envelope)
      return envelope
    } catch (error) {
      tips = err_to_msg(error, '加载失败')
    } finally {
      runInAction(() => Object.assign(this, { refreshing: false, refreshTips: tips }))
      hostRefresh.complete(tips, this.hostType)
    }
  }

  /** Answers nothing where the list has no use for the page any more. */
  protected askFirst(reason: string): Promise<Envelope | undefined> {
    this.reason = reason
    return this.pages.askFirst()
  }

  private takeFirst(envelope: Envelope) {
    const isRefresh = this.pages.isShown
    const hasNone = !envelope.feeds?.length
    // A list without posts may be written for too.
    if (!isRefresh) this.template_id = envelope.template_id ?? this.template_id
    if (hasNone && isRefresh) {
      this.onNothingNew()
      return false
    }
    if (hasNone && !this.mayHaveNone) {
      this.loaderErrorMsg = '没有数据'
      this.takePosition(envelope)
      return false
    }
    this.onFirstPage(envelope, isRefresh)
    this.intake = new FeedIntake()
    const items = this.prepareItems(envelope, this.intake)
    this.showItems([...this.missingOwn(), ...items], true)
    this.takePosition(envelope)
    return true
  }

  /** The newcomers that the page does not have, once the intake knows it. Those deleted since are not in the list before it. */
  protected missingOwn() {
    return this.newcomers.filter(post => post.id && this.list.includes(post) && this.intake.add(post))
  }

  private takeNext(envelope: Envelope) {
    const items = this.prepareItems(envelope, this.intake)
    this.takePosition(envelope)
    if (items.length > 0) this.showItems(items, false)
    return items.length > 0
  }

  /** Where the envelope stands in the whole. */
  protected takePosition({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }
}
