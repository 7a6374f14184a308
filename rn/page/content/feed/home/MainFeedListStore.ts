import { action, makeObservable, runInAction } from 'mobx'
import { err_to_msg } from '@/core/request/RequestError'
import { getFeedListApi } from '@/page/content/feed/actions/feedRequests'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { FeedIntake } from '@/page/content/feed/model/FeedIntake'

const pageSize = 10

export class MainFeedListStore extends FeedListBase {
  page_tab = 'home'
  private readonly intake = new FeedIntake()

  constructor() {
    super()
    makeObservable(this, { initData: action, loadMoreData: action })
  }

  /** Loads the first page. Until it is here, and when it fails, the list keeps what it has. */
  async initData(reason: string) {
    this.loaderStatus = 'loading'
    try {
      const envelope = await getFeedListApi({ page_tab: this.page_tab, reason, page: 0, count: pageSize })
      runInAction(() => {
        this.intake.reset()
        const items = this.intake.take(envelope)
        if (items.length === 0) {
          this.loaderStatus = 'empty'
          this.loaderErrorMsg = '没有数据'
          return
        }
        const { page = 0, remain = 0, before_id = 0 } = envelope
        Object.assign(this, { list: items, page, remain, before_id, loaderStatus: 'success' })
        this.loadMoreStatus = remain > 0 ? 'success' : 'empty'
      })
    } catch (error) {
      runInAction(() => {
        this.loaderStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
    }
  }

  loadMoreData = async () => {
    if (this.remain <= 0 || this.loadMoreStatus === 'loading') return

    this.loadMoreStatus = 'loading'
    try {
      const envelope = await getFeedListApi({
        page_tab: this.page_tab,
        reason: 'load_more',
        page: this.page + 1,
        count: pageSize,
      })
      runInAction(() => {
        const items = this.intake.take(envelope)
        const { page = 0, remain = 0, before_id = 0 } = envelope
        Object.assign(this, { list: [...this.list, ...items], page, remain, before_id })
        this.loadMoreStatus = items.length > 0 && remain > 0 ? 'success' : 'empty'
      })
    } catch {
      runInAction(() => {
        this.loadMoreStatus = 'error'
      })
    }
  }
}
