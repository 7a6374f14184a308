import { reaction, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

/** A list whose page can ask for any page of it. An heir gives the request. */
export class FeedPageStore<Envelope extends FeedEnvelope = FeedEnvelope> extends FeedListStore<
  FeedCardStore,
  Envelope
> {
  /** What the request needs beside the page. */
  protected readonly pageParams: () => object = () => ({})
  private readonly requests = new ListRequests()

  constructor() {
    super()
    // The last post may be deleted, and a refresh may bring none.
    reaction(
      () => this.mergedFeeds.length > 0,
      hasAny => hasAny || this.loading_status !== '' || this.showNone(),
    )
  }

  override getData(_action?: string) {
    return this.loadPage()
  }

  /** Shows this page in the place of all that is listed. */
  async loadPage(page = 0) {
    // A next page of the earlier list may be on its way.
    this.pages.close()
    runInAction(() => {
      this.setFeedEnvelop({ feeds: [] as FeedEnvelope['feeds'] } as Envelope)
      this.page = page
      this.loading_status = 'fetching'
    })
    try {
      const answer = await this.requests.first(async () => ({
        reply: await this.onRefreshData({ page, ...this.pageParams() }),
      }))
      if (answer) runInAction(() => this.takePage(page, answer.reply))
    } catch (error) {
      runInAction(() => {
        this.loading_status = 'error'
        this.loading_error_msg = err_to_msg(error, '加载失败')
      })
    }
  }

  protected takePage(page: number, reply?: Envelope) {
    const envelope = updateFeedEnvelopHash(reply)
    this.setFeedEnvelop({ page, ...envelope })
    if (envelope.feeds.length > 0) this.loading_status = ''
    else this.showNone()
  }

  private showNone() {
    runInAction(() => {
      this.loading_status = 'empty'
      this.loading_error_msg = this.emptyText
    })
  }
}
