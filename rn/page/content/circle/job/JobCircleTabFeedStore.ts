import { makeObservable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { type TabbedEnvelope, TabbedFeedListStore } from '@/page/content/feed/list/TabbedFeedListStore'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

type Ask = (params: FeedPageParams) => Promise<TabbedEnvelope | undefined>

/** Posts of the job circle under tabs, which the reply names. What is shown stays while it is asked for anew. */
export class JobCircleTabFeedStore extends TabbedFeedListStore {
  /** Until it is set, nothing loads. */
  api?: Ask = undefined
  private readonly requests = new ListRequests()

  constructor() {
    super()
    makeObservable(this, { api: observableRef })
  }

  override async onRefreshData(params: FeedPageParams) {
    return this.api?.(params)
  }

  override initDataIfNeed() {
    return this.api && super.initDataIfNeed()
  }

  override async getData(action: string) {
    try {
      await this.requests.first(
        () => this.onRefreshData({ action, page: 0 }),
        reply =>
          runInAction(() => {
            if (!reply && !this.api) return
            const envelope = updateFeedEnvelopHash(reply)
            // A next page of the earlier list may be on its way.
            this.pages.close()
            this.setFeedEnvelop(envelope)
            const isEmpty = envelope.feeds.length === 0
            this.loading_status = isEmpty ? 'empty' : 'success'
            if (isEmpty) this.loading_error_msg = this.emptyText
          }),
      )
    } catch (error) {
      runInAction(() => {
        this.loading_status = 'error'
        this.loading_error_msg = err_to_msg(error, '加载失败')
      })
    }
  }
}
