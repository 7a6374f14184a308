import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast } from '@/core/message/toast'
import { isSameId } from '@/core/util/isSameId'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import {
  asSocialPost,
  type FeedRow,
  itemOf,
  js2MobxFeeds,
  js2MoodFeeds,
  onTaskFeedFilterFunction,
} from '@/page/content/feed/home/tabbed/rows'
import { TopCardStore } from '@/page/content/feed/home/tabbed/TopCardStore'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import { PendingPosts } from '@/page/content/feed/list/queue/PendingPosts'
import { acceptPublishTaskUpdate } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isFeedItem, isSameItem } from '@/page/record/feed/feedIds'
import { getBlockKey } from '@/page/record/feed/getCardType'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'

type Rows = readonly FeedRow[]
type Id = number | string
type Tasks = readonly FeedItem[]

/** The posts of a friend feed below its top card, and how they come and go beside the loading. */
export class TabbedPostStore extends TopCardStore {
  list: Rows = []
  page = 0
  loaderStatus: LoadStatus = 'loading'
  /** Shown above the list when a refresh has ended. */
  refreshTips = ''
  protected intake = new FeedIntake()
  /** Own posts that came online since the first page was asked for: that page may not have them yet. */
  protected newcomers: Rows = []
  private readonly pending = new PendingPosts(itemOf)

  constructor() {
    super()
    makeObservable(this, {
      list: observableRef,
      page: observable,
      loaderStatus: observable,
      refreshTips: observable,
      isEmptyList: computed,
      mergedFeeds: computed,
      mergedFeedsWithTopCard: computed,
      onPublishTaskDelete: action,
      onPublishTaskSuccess: action,
      removeFeedById: action,
      onTaskFeedFilter: action,
      onTaskFeedDeleted: action,
    })
  }

  get isEmptyList() {
    return this.page === 0 && this.loaderStatus === 'empty' && !this.showTopCard
  }

  get isListWillEmpty() {
    return this.list.length === 0
  }

  get publishFeedList() {
    return this.pending.rows
  }

  get mergedFeeds(): Rows {
    return [...this.publishFeedList, ...this.list]
  }

  get mergedFeedsWithTopCard() {
    const { topCardData, isTopCardLoading: isLoading, mergedFeeds } = this
    return this.showTopCard ? [{ isTopCard: true, topCardData, isLoading }, ...mergedFeeds] : mergedFeeds
  }

  /** What the page draws. */
  get mergedFeedsWithCareerCard() {
    return this.mergedFeedsWithTopCard
  }

  readonly onPublishTaskAdd = ({ feeds = [], scrollViewRef }: AddedPosts) =>
    this.pending.add(js2MobxFeeds(feeds), this.mergedFeeds, scrollViewRef)

  /** The same for what is online already. It has no hash by which the queue would know it. */
  readonly appendMoodFeed = ({ feeds = [], scrollViewRef }: AddedPosts) => {
    const { mergedFeeds } = this
    const fresh = feeds.filter(feed => !mergedFeeds.some(row => isSameItem(feed)(itemOf(row))))
    this.pending.add(js2MoodFeeds(fresh), mergedFeeds, scrollViewRef)
  }

  /** A post goes on, or has failed; here even one that was online may. */
  readonly onPublishTaskChange = ([post]: Tasks = []) =>
    post && this.pending.change(post, row => this.successor(row, post))

  /** What a first page has brought needs no place of its own above it any more. */
  protected dropOnline(listed: Tasks) {
    this.pending.keep(row => !listed.some(isSameItem(itemOf(row))))
  }

  private successor(row: FeedRow, post: FeedItem) {
    const shown = itemOf(row)
    const hasFailed = post.local_task_status === PublishTaskStatus.FAILED
    if (!hasFailed && !acceptPublishTaskUpdate(shown, post)) return row
    if (hasFailed && this.isEmptyList) toast('发布失败，请稍后重试')

    const { tag } = shown.style1 ?? shown.style46 ?? {}
    const next = asSocialPost(post.style1 && tag ? { ...post, style1: { tag, ...post.style1 } } : post)
    return hasFailed ? createStyleStore(next) : next
  }

  readonly onPublishTaskDelete = (posts: Tasks = []) =>
    this.remove(row => posts.some(post => this.pending.isOf(post)(row)))

  readonly onPublishTaskSuccess = ([post]: Tasks = []) => {
    if (!post) return
    const isSame = this.pending.isOf(post)
    // It may be told twice.
    const known = this.mergedFeeds.find(isSame)
    // Some hosts tell no more than that it is online.
    const online = getBlockKey(post) || !known ? post : { ...itemOf(known), ...post }
    // A later page will bring it too.
    this.intake.add(online)
    const others = this.list.filter(row => !isSame(row) && !isSameId(itemOf(row).id, online.id))
    const row = createStyleStore(online)
    this.newcomers = [row, ...this.newcomers]
    this.list = [row, ...others]
    this.pending.remove([post])
  }

  /** A card takes its post out, and the host learns of it. */
  readonly removeFeedById = (feedId: Id) => {
    const gone = this.list.filter(row => isSameId(itemOf(row).id, feedId))
    if (gone.length === 0) return
    this.list = this.list.filter(row => !gone.includes(row))
    this.forget(gone)
    sendBroadcastAtChannel(BroadcastChannelNative, 'broadcast_to_content', { tag: 'feed_removed', feedId })
    setTimeout(() => runInAction(() => (this.refreshTips = '')), 100)
  }

  /** Decides which rows stay when the posts of a member go. A page may bring its own. */
  onTaskFeedFilterFunction = onTaskFeedFilterFunction

  readonly onTaskFeedFilter = (uid: Id) => this.remove(row => !this.onTaskFeedFilterFunction(row, String(uid)))

  /** A post was deleted or is not wanted, or nothing more of a member is. */
  readonly onTaskFeedDeleted = ({ fid, uid, rec_uid }: { fid?: Id; uid?: Id; rec_uid?: Id }) => {
    if (fid) this.remove(row => isFeedItem(itemOf(row), fid))
    else if (uid || rec_uid) this.onTaskFeedFilter((uid || rec_uid) as Id)
  }

  private remove(isGone: (row: FeedRow) => boolean) {
    const gone = this.mergedFeeds.filter(isGone)
    if (gone.length === 0) return
    this.list = this.list.filter(row => !gone.includes(row))
    this.pending.keep(row => !gone.includes(row))
    this.forget(gone)
    if (this.mergedFeeds.length === 0 && this.page === 0) this.loaderStatus = 'empty'
  }

  /** These rows have gone for good. */
  protected forget(_rows: Rows) {}
}
