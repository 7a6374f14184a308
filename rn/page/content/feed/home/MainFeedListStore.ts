import { getFeedListApi } from '@/page/content/feed/actions/feedRequests'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'

const count = 10

export class MainFeedListStore extends PagedFeedStore {
  page_tab = 'home'

  readonly initData = (reason: string) => this.loadFirst(reason)
  readonly refreshData = (reason: string, tellStart = true) => this.refresh(reason, tellStart)

  protected override askPage(page: number, reason: string) {
    return getFeedListApi({ page_tab: this.page_tab, reason, page, count })
  }
}
