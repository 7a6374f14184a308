import { getFeedsApi } from '@/page/content/circle/alumni/alumniApi'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'

/** What is said about companies, by alumni or not. */
export class CompanyTalkStore extends PagedFeedStore {
  protected override readonly mayHaveNone = true
  readonly load = this.pages.load
  readonly reload = this.pages.refresh

  protected override askPage(page: number) {
    return getFeedsApi({ page })
  }
}
