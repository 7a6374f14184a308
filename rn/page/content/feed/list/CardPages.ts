import type { LoadStatus } from '@/core/list/LoadStatus'
import { type PagesState, StorePages } from '@/core/list/StorePages'
import { err_to_msg } from '@/core/request/RequestError'
import { FeedListActionLoadMore } from '@/page/content/feed/list/feedListActions'
import { feedPage } from '@/page/content/feed/list/feedPage'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

interface LoadingStore {
  /** Empty before the first load. Some say nothing while they show their cards either, and "fetching" for loading. */
  loading_status: LoadStatus | 'fetching' | ''
  loading_error_msg: string
}

interface PagingStore<Envelope> extends LoadingStore {
  page: number
  /** A first page is asked for. */
  beginAnew(): void
  onRefreshData(params: { action: string; page: number }): Promise<Envelope | undefined>
  appendFeedEnvelop(envelope: Envelope): void
}

/** How the loading stands, in the words of `StorePages`. */
const stateOf = (store: LoadingStore): PagesState => ({
  loadMoreStatus: 'success',
  get loaderStatus() {
    return store.loading_status === 'fetching' ? 'loading' : store.loading_status || 'success'
  },
  set loaderStatus(status) {
    if (status !== this.loaderStatus) store.loading_status = status
  },
  get loaderErrorMsg() {
    return store.loading_error_msg
  },
  set loaderErrorMsg(text) {
    store.loading_error_msg = text
  },
})

/** The pages of a list of card stores. Its view asks for them, and knows by itself whether more follow. */
export class CardPages<Envelope extends FeedEnvelope> {
  private readonly state: PagesState
  private readonly pages
  private reason = ''

  /** `takeFirst` answers `false` when it leaves the list as it is. */
  constructor(
    private readonly store: PagingStore<Envelope>,
    takeFirst: (envelope: Envelope & { feeds: NonNullable<Envelope['feeds']> }) => boolean | undefined,
  ) {
    this.state = stateOf(store)
    this.pages = new StorePages(this.state, {
      ask: async page => {
        const action = page > 0 ? FeedListActionLoadMore : this.reason
        if (page === 0) store.beginAnew()
        const envelope = updateFeedEnvelopHash(await store.onRefreshData({ action, page }))
        // Whatever number the server gives it: the next one is counted from here.
        return feedPage({ ...envelope, page }, page)
      },
      take: (envelope, isFirst) => {
        if (isFirst) return takeFirst(envelope)
        store.appendFeedEnvelop(envelope)
      },
    })
  }

  /** A first page is in the list. */
  get isShown() {
    return this.pages.isShown
  }

  /** Loads the first page anew. Answers what to tell the member. */
  async refresh(reason: string) {
    this.reason = reason
    try {
      const envelope = await this.pages.askFirst()
      if (!envelope) return ''
      return envelope.feeds.length > 0 ? envelope.pop_text : '暂无新内容'
    } catch (error) {
      return err_to_msg(error, '加载失败')
    }
  }

  /** Rejects when the page fails. */
  async loadMore() {
    this.pages.next = (Number(this.store.page) || 0) + 1
    await this.pages.loadMore()
    const { loadMoreStatus, loaderErrorMsg: msg } = this.state
    if (loadMoreStatus === 'error') throw { msg }
  }

  close() {
    this.pages.close()
  }
}
