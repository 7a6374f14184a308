import { type AskWayParams, getFeedListApi } from '@/page/content/feed/list/askWayFeeds'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** A plain feed of one column. */
export class BaseFeedListStore extends PagedFeedStore {
  /** Sent with every request. */
  commonReqParams: AskWayParams = {}

  readonly setCommonReqParams = (params: AskWayParams = {}) => {
    this.commonReqParams = params
  }

  readonly initData = () => this.loadFirst('first_load')

  readonly refreshData = (showNativeTips = false) => this.refresh('user_refresh', showNativeTips)

  /** The items that the list does not have yet. */
  readonly handleFeedsData = (feeds: FeedItem[], request_id?: string) =>
    this.prepareItems({ feeds, request_id }, this.intake)

  protected override askPage(page: number) {
    return getFeedListApi(page > 0 ? { ...this.commonReqParams, page } : { ...this.commonReqParams })
  }

  protected override tipOf() {
    return '加载成功'
  }
}
