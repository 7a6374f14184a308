import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import { getFollowFeedListApi } from '@/page/content/feed/pages/follow/followRequests'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** What those write whom the member follows. A post that comes again is listed again. */
export class FollowFeedListStore extends PagedFeedStore {
  readonly initData = async () => {
    await this.loadFirst('')
  }

  readonly refreshData = (tellStart = false) => this.refresh('', tellStart)

  /** All of them, stamped. */
  readonly handleFeedsData = (feeds: FeedItem[] = [], request_id?: string) => this.prepareItems({ feeds, request_id })

  protected override askPage(page: number) {
    return getFollowFeedListApi(page > 0 ? { page } : {})
  }

  protected override prepareItems(envelope: FeedEnvelope) {
    return updateFeedEnvelopHash(envelope).feeds
  }
}
