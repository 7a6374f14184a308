/*
 * Loads the posts of one marketing home, page by page, for the shared list of the base class. Both
 * ids are fixed at construction, so another home needs another store.
 */
import { readAs } from '@/core/record/record'
import { unreadableText } from '@/core/request/RequestError'
import { FeedListStore, type FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { getMarketDynamicList } from '@/page/content/feed/pages/sale/marketRequests'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** The posts of a marketing home. */
export class MarketFeedStore extends FeedListStore {
  protected override readonly emptyText = '还没有发布动态'

  constructor(
    private readonly uid?: string,
    private readonly market_id?: string,
  ) {
    super()
  }

  override onRefreshData({ page = 0 }: FeedPageParams) {
    const { uid, market_id } = this
    return askWithFeedNews(async () => {
      const envelope = readAs(feedEnvelope)(await getMarketDynamicList({ uid, data: { market_id, page } }))
      // Throwing ends in an error; a reply without feeds would otherwise look like a home that has
      // no posts.
      if (!envelope.feeds) throw new Error(unreadableText)
      return { page, ...envelope }
    })
  }
}
