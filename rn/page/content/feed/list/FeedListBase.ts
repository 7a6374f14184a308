import { action, makeObservable, observable, observableRef } from 'mobx'
import { formatData } from '@/core/events/formatData'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { applyFeedChange, type FeedChange } from '@/page/content/feed/model/FeedChange'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** What feed lists have in common: the items, the state of their loading, and the changes that other pages announce. */
export class FeedListBase {
  list: readonly FeedItem[] = []
  page = 0
  remain = 0
  before_id: number | string = 0
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  loadMoreStatus: LoadStatus = 'success'

  constructor() {
    makeObservable(this, {
      list: observableRef,
      remain: observable,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      updateFeedAction: action,
      deleteFeed: action,
    })
  }

  /** Takes a broadcast as the host delivers it. */
  actionToWebviewHandler = (event: { data?: unknown }) => {
    const { data } = formatData(event.data) as { data?: FeedChange & { tag?: string } }
    if (data?.tag === 'feed_action_changed') this.updateFeedAction(data)
    if (data?.tag === 'feed_deleted' || data?.tag === 'feed_unwill_pannel') this.deleteFeed(data)
  }

  updateFeedAction(change: FeedChange) {
    for (const item of this.list) {
      if (isSameId(item.id, change.fid)) changeRecord(item, () => applyFeedChange(item, change))
    }
  }

  /** Takes over where an envelope stands in the whole. */
  protected setPage({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }

  deleteFeed({ fid }: Pick<FeedChange, 'fid'>) {
    this.list = this.list.filter(item => !isSameId(item.id, fid))
  }
}
