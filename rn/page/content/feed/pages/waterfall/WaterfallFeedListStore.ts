import { uniqueId } from '@/core/util/uniqueId'
import { type AskWayParams, getSubTabFeedListApi } from '@/page/content/feed/list/askWayFeeds'
import { readColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import { ColumnsStore } from '@/page/content/feed/pages/waterfall/ColumnsStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** A sub tab of two columns. */
export class WaterfallFeedListStore extends ColumnsStore {
  /** Sent with every request. */
  commonReqParams: AskWayParams = {}

  /** Without items the columns stay as they are. */
  override handleFeedsData(items: readonly FeedItem[] = [], request_id?: string, reset = false) {
    return super.handleFeedsData(items, request_id, reset && items.length > 0)
  }

  protected override askPage(page: number, action: string) {
    return getSubTabFeedListApi({ page, action, ...this.commonReqParams })
  }

  /** Anonymous posts come in a block, or by themselves. */
  protected override cardOf(item: FeedItem) {
    const card = readColumnCard(item.style44 ?? item)
    return card.uuid ? card : { ...card, uuid: uniqueId() }
  }
}
