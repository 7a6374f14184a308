import { action, makeObservable, runInAction } from 'mobx'
import { err_to_msg } from '@/core/request/RequestError'
import { getFeedListApi } from '@/page/content/feed/actions/feedRequests'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import { FeedIntake } from '@/page/content/feed/model/FeedIntake'

const count = 10

export class MainFeedListStore extends FeedListBase {
  page_tab = 'home'
  /** Of the list as it is shown; a first page begins another. */
  private intake = new FeedIntake()
  /** Of the first page that was asked for last. */
  private asked = this.intake

  constructor() {
    super()
    makeObservable(this, { initData: action, loadMoreData: action })
  }

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  async initData(reason: string) {
    const intake = new FeedIntake()
    this.asked = intake
    this.loaderStatus = 'loading'
    try {
      const envelope = await getFeedListApi({ page_tab: this.page_tab, reason, page: 0, count })
      if (intake !== this.asked) return
      runInAction(() => this.takeFirstPage(envelope, intake))
    } catch (error) {
      if (intake !== this.asked) return
      runInAction(() => {
        this.loaderStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
    }
  }

  loadMoreData = async () => {
    if (this.remain <= 0 || this.loadMoreStatus === 'loading') return

    const { intake, page_tab } = this
    const page = this.page + 1
    this.loadMoreStatus = 'loading'
    try {
      const envelope = await getFeedListApi({ page_tab, reason: 'load_more', page, count })
      if (intake !== this.intake) return
      runInAction(() => this.takeNextPage({ page, ...envelope }))
    } catch {
      if (intake !== this.intake) return
      runInAction(() => {
        this.loadMoreStatus = 'error'
      })
    }
  }

  private takeFirstPage(envelope: FeedEnvelope, intake: FeedIntake) {
    const items = intake.take(envelope)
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
