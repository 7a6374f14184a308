import { action, makeObservable, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { getFeedListApi } from '@/page/content/feed/actions/feedRequests'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import { FeedIntake } from '@/page/content/feed/model/FeedIntake'

const count = 10

export class MainFeedListStore extends FeedListBase {
  page_tab = 'home'
  private readonly requests = new ListRequests()
  /** Of the list as it is shown; a first page begins another. */
  private intake = new FeedIntake()

  constructor() {
    super()
    makeObservable(this, { initData: action, loadMoreData: action })
  }

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  async initData(reason: string) {
    const { page_tab } = this
    this.loaderStatus = 'loading'
    try {
      const envelope = await this.requests.first(() => getFeedListApi({ page_tab, reason, page: 0, count }))
      if (envelope) runInAction(() => this.takeFirstPage(envelope))
    } catch (error) {
      runInAction(() => {
        this.loaderStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
    }
  }

  loadMoreData = async () => {
    if (this.remain <= 0 || this.loadMoreStatus === 'loading') return

    const { page_tab } = this
    const page = this.page + 1
    this.loadMoreStatus = 'loading'
    try {
      const envelope = await this.requests.next(() => getFeedListApi({ page_tab, reason: 'load_more', page, count }))
      if (envelope) runInAction(() => this.takeNextPage({ page, ...envelope }))
    } catch {
      runInAction(() => {
        this.loadMoreStatus = 'error'
      })
    }
  }

  private takeFirstPage(envelope: FeedEnvelope) {
    const intake = new FeedIntake()
    const items = intake.take(envelope)
    // A next page that was on its way is void now.
    if (this.loadMoreStatus === 'loading') this.loadMoreStatus = 'success'
    if (items.length === 0) {
      this.loaderStatus = 'empty'
      this.loaderErrorMsg = '没有数据'
      return
    }
    this.intake = intake
    this.list = items
    this.setPage(envelope)
    this.loaderStatus = 'success'
    this.loadMoreStatus = this.remain > 0 ? 'success' : 'empty'
  }

  private takeNextPage(envelope: FeedEnvelope) {
    const items = this.intake.take(envelope)
    this.list = [...this.list, ...items]
    this.setPage(envelope)
    this.loadMoreStatus = items.length > 0 && this.remain > 0 ? 'success' : 'empty'
  }
}
