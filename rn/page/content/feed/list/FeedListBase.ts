import { action, makeObservable, observable, observableRef } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { isSameId } from '@/core/util/isSameId'
import { feedActionChanged, feedDeleted, feedUnwilled } from '@/page/content/feed/actions/feedBroadcasts'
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
      deleteFeed: action,
    })
  }

  /** Follows what other pages do to the same posts. Answers how to stop. */
  readonly listen = () =>
    hearAll(
      feedActionChanged.hear(change => this.updateFeedAction(change)),
      feedDeleted.hear(post => this.deleteFeed(post)),
      feedUnwilled.hear(post => this.deleteFeed(post)),
    )

  updateFeedAction(change: FeedChange) {
    for (const item of this.list) if (isSameId(item.id, change.fid)) applyFeedChange(item, change)
  }

  /** Takes over where an envelope stands in the whole. */
  protected setPage({ page = 0, remain = 0, before_id = 0 }: FeedEnvelope) {
    Object.assign(this, { page, remain, before_id })
  }

  deleteFeed({ fid }: Pick<FeedChange, 'fid'>) {
    this.list = this.list.filter(item => !isSameId(item.id, fid))
  }
}
