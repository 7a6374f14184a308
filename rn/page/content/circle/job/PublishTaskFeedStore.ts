/*
 * Adds to the feed list a reload and a place for posts that are on their way. `reloadFeeds` asks
 * through `onRefreshData`, and `takeReply` either replaces the feeds or ends in `fail`.
 * `addPublishTasks` puts posts into `publish_task_list` and has the inherited `_onTaskSuccess` run
 * once `usualTime` is over.
 */
import { runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Reply extends FeedEnvelope {
  /**
   * Anything but 'ok' counts as a failure, a missing reply included.
   */
  result?: string
}

/** By then most posts are online. */
const usualTime = 4000

/** A feed that keeps the member's posts apart while they are on their way. An heir gives the request. */
export class PublishTaskFeedStore extends FeedListStore<FeedCardStore, Reply> {
  protected override readonly emptyText = '内容为空'
  private readonly requests = new ListRequests()

  readonly reloadFeeds = async (action: string) => {
    runInAction(() => (this.loading_status = 'loading'))
    try {
      await this.requests.first(
        () => this.onRefreshData({ action, page: 0 }),
        reply => runInAction(() => this.takeReply(reply)),
      )
    } catch (error) {
      this.fail(err_to_msg(error, '加载失败'))
    }
  }

  /**
   * New posts go to the front: adding c to [a, b] gives [c, a, b]. Each call starts a timer of its
   * own.
   */
  readonly addPublishTasks = ({ feeds = [] }: { feeds?: readonly FeedItem[] }) => {
    runInAction(() => (this.publish_task_list = [...this.toObservableFeeds(feeds), ...this.publish_task_list]))
    setTimeout(() => this._onTaskSuccess(), usualTime)
  }

  /**
   * The result is checked before anything is changed, so a refused reply leaves the earlier feeds
   * standing beside the error.
   */
  private takeReply(reply?: Reply) {
    if (reply?.result !== 'ok') return this.fail('加载失败')
    // A next page of the earlier list may be on its way.
    this.pages.close()
    const envelope = updateFeedEnvelopHash(reply)
    this.setFeedEnvelop(envelope)
    const isEmpty = envelope.feeds.length === 0
    this.loading_status = isEmpty ? 'empty' : 'success'
    if (isEmpty) this.loading_error_msg = this.emptyText
  }

  /**
   * Also called after an `await`, where no action is running any more, hence `runInAction`.
   */
  private fail(reason: string) {
    runInAction(() => Object.assign(this, { loading_status: 'error', loading_error_msg: reason }))
  }
}
