import { type AskWayParams, getFeedListApi } from '@/page/content/feed/list/askWayFeeds'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

/** A plain feed of one column. */
export class BaseFeedListStore extends PagedFeedStore {
  /** Names what members publish from this list. */
  template_id: FeedEnvelope['template_id'] = ''
  /** Sent with every request. */
  commonReqParams: AskWayParams = {}

  readonly setCommonReqParams = (params: AskWayParams = {}) => {
    this.commonReqParams = params
  }

  readonly initData = async () => {
    const envelope = await this.loadFirst('first_load')
    this.takeTemplate(envelope)
    return envelope
  }

  readonly refreshData = async (showNativeTips = false) => {
    const envelope = await this.refresh('user_refresh', showNativeTips)
    // The first load has failed, or given way to this one.
    if (this.template_id === '') this.takeTemplate(envelope)
    return envelope
  }

  /** The items that the list does not have yet. */
  readonly handleFeedsData = (feeds: FeedItem[], request_id?: string) =>
    this.prepareItems({ feeds, request_id }, this.intake)

  /** A list without posts may be written for too. */
  private takeTemplate(envelope?: FeedEnvelope) {
    if (envelope?.template_id !== undefined) this.template_id = envelope.template_id
  }

  protected override askPage(page: number) {
    return getFeedListApi(page > 0 ? { ...this.commonReqParams, page } : { ...this.commonReqParams })
  }

  protected override tipOf() {
    return '加载成功'
  }
}
