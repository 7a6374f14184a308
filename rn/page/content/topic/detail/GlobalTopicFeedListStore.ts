import { makeObservable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { isSameId } from '@/core/util/isSameId'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import {
  addTopicFeedChangeListener,
  getTopicFeedsApi,
  type TopicFeedsReply,
  type TopicFeedUpdate,
} from '@/page/content/topic/api/topicFeedApi'
import { isWrittenInto } from '@/page/content/topic/detail/topicPosts'
import type { TopicRequest } from '@/page/content/topic/detail/topicRequest'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { FeedIntake, updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isSameItem } from '@/page/record/feed/feedIds'
import { getJobItemKey } from '@/page/record/feed/getItemKey'

type OnReply = (reply: TopicFeedsReply) => void

/** The posts of a topic in one order. */
export class GlobalTopicFeedListStore extends PublishTaskListStore {
  baseParams: TopicRequest = {}
  private onReply?: OnReply
  private opening?: Promise<unknown>

  constructor(private readonly topic: { id?: number | string } = {}) {
    super()
    makeObservable(this, { baseParams: observableRef })
  }

  /** More pages follow. */
  get more() {
    // After many pages without anything new the footer ends, and the next scroll goes on.
    return this.loadMoreStatus !== 'empty' || this.remain > 0
  }

  get includeItemKeys() {
    return this.repeated
  }

  readonly getItemKey = getJobItemKey

  readonly initBaseParam = (baseParams: TopicRequest) => runInAction(() => (this.baseParams = baseParams))

  /** Loads the next page, and the first one until that is here. */
  readonly getData = async (onReply?: OnReply, refresh = false) => {
    if (!refresh && (!this.more || this.loadMoreStatus === 'loading')) return
    this.onReply = onReply
    if (!refresh && this.pages.isShown) return this.loadMoreData()
    if (!refresh && this.opening) return this.opening
    if (refresh) runInAction(() => Object.assign(this, { list: [], page: 0, intake: new FeedIntake() }))
    const opening = this.pages.load().finally(() => {
      // A refresh may have overtaken it.
      if (this.opening === opening) this.opening = undefined
    })
    this.opening = opening
    return opening
  }

  readonly setLoaderStatus = (status: LoadStatus) =>
    runInAction(() => {
      this[this.page ? 'loadMoreStatus' : 'loaderStatus'] = status
    })

  readonly getListWithoutDuplicate = (list: readonly FeedItem[], items: FeedItem[], reset = false) => {
    if (reset) this.intake = new FeedIntake()
    return [...list, ...this.prepareItems({ feeds: items }, this.intake)]
  }

  /** What the member sends off stands above the posts, if it is for this topic. */
  readonly onPublishTaskAdded = (posts: readonly PublishTask[]) =>
    this.onPublishTaskAdd({ feeds: posts.filter(post => isWrittenInto(post, this.topic.id)) })

  readonly onPublishSuccess = (posts: readonly PublishTask[] = []) => {
    const [post] = posts
    const isOurs = post && (isWrittenInto(post, this.topic.id) || this.pending.rows.some(this.pending.isOf(post)))
    if (!isOurs) return
    this.onPublishTaskSuccess(posts)
    this.intake.taken.add(String(this.getItemKey(post)))
  }

  protected override listenBesides() {
    return hearAll(hearGossipRemoved(this.removeGossip), addTopicFeedChangeListener(this.takeUpdate).remove)
  }

  /** The topic's host has changed its posts. */
  private readonly takeUpdate = ({ id, action, feed }: TopicFeedUpdate) => {
    if (!isSameId(id, this.topic.id) || !feed) return
    const post = this.list.find(isSameItem(feed as FeedItem))
    if (action === 'remove' && post) this.removeItem(post)
    if (action === 'pin' && post) runInAction(() => (this.list = [post, ...this.list.filter(item => item !== post)]))
    // Only the server knows where it stands from now on. An answer that is on its way may not know yet.
    if (action === 'unpin') this.askFirst(action).catch(toast_error_handler)
  }

  protected override async askPage(page: number): Promise<FeedEnvelope> {
    const reply = await getTopicFeedsApi({ page, count: 10, ...this.baseParams })
    this.onReply?.(reply)
    return { feeds: reply.data, remain: reply.remain }
  }

  protected override prepareItems({ feeds = [], ...envelope }: FeedEnvelope, { taken }: FeedIntake) {
    const fresh = feeds.filter(item => {
      const key = String(this.getItemKey(item))
      return !taken.has(key) && taken.add(key)
    })
    return updateFeedEnvelopHash({ ...envelope, feeds: fresh }).feeds
  }

  /** Here `page` is the one that is asked for next. */
  protected override takePosition({ page = 0, ...envelope }: FeedEnvelope) {
    super.takePosition({ ...envelope, page: page + 1 })
  }
}
