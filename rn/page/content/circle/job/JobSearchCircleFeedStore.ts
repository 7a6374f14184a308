import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { getJobCircleFeeds } from '@/page/content/circle/job/jobCircleApi'
import { cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { type FeedRow, itemOf } from '@/page/content/feed/home/tabbed/rows'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import { PendingPosts } from '@/page/content/feed/list/queue/PendingPosts'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { feedActionChanged, feedDeleted, feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeFeed } from '@/page/record/feed/feedChanges'
import { isSameItem } from '@/page/record/feed/feedIds'
import { getCardType } from '@/page/record/feed/getCardType'
import { PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import { isRemoved } from '@/page/record/feed/removedPosts'

type Tasks = readonly PublishTask[]

const blank = {
  list: [] as readonly FeedRow[],
  page: 1,
  remain: 0,
  loaderStatus: 'success' as LoadStatus,
  loaderErrorMsg: '',
  loadMoreStatus: 'empty' as LoadStatus,
}

/** What people write who look for work in some cities. The member's own posts stand above while they are on their way. */
export class JobSearchCircleFeedStore {
  /** Card stores, and the posts that went online meanwhile. */
  list = blank.list
  page = 0
  remain = 0
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  loadMoreStatus: LoadStatus = 'success'
  city = ''
  lv2 = ''
  /** The hashes of the member's posts that went online. */
  publishSuccessFeedList: readonly PublishTask['hash'][] = []
  private intake = new FeedIntake()
  private readonly pending = new PendingPosts((post: PublishTask) => post)
  private readonly requests = new ListRequests()
  private readonly news = cardNews(() => this.list.filter(row => row instanceof FeedCardStore))
  private readonly changes = broadcastHandlers(
    on(feedActionChanged, change =>
      changeFeed(
        this.list.flatMap(row => (row instanceof FeedCardStore ? [] : row)),
        change,
      ),
    ),
    on(feedDeleted, removed => this.remove(item => isRemoved(item, removed))),
    on(feedUnwilled, removed => this.remove(item => isRemoved(item, removed))),
  )

  constructor() {
    makeObservable(this, {
      list: observableRef,
      page: observable,
      remain: observable,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      city: observable,
      lv2: observable,
      publishSuccessFeedList: observableRef,
      mergedFeeds: computed,
      onPublishTaskSuccess: action,
    })
  }

  /** What the list has taken in. */
  get repeated(): ReadonlySet<string> {
    return this.intake.taken
  }

  /** The newest first. */
  get publishFeedList() {
    return this.pending.rows
  }

  get mergedFeeds(): readonly FeedRow[] {
    return [...this.publishFeedList, ...this.list]
  }

  /** Cards of the posts that the list does not have yet. */
  readonly handleFeedsData = (feeds?: FeedItem[] | null) => {
    // What a page brings is online, also when the host has not told so yet.
    this.pending.remove(feeds ?? [])
    return this.intake.take({ feeds: feeds ?? [] }).map(createStyleStore)
  }

  /** Begins anew, with what the member has chosen. */
  readonly initData = async (city = '', lv2 = '', page?: number) => {
    // A next page of the earlier choice may be on its way.
    this.requests.drop()
    this.intake = new FeedIntake()
    this.set({ ...blank, loaderStatus: 'loading', city, lv2 })
    try {
      await this.requests.first(
        () => getJobCircleFeeds(city, lv2, page),
        action(({ feeds, page = 0, remain = 0 }) => {
          // Own posts that came online meanwhile are there already, and the page may not have them.
          if (feeds?.length) this.set({ list: [...this.list, ...this.handleFeedsData(feeds)], page, remain })
          this.set({ loaderStatus: 'success', loadMoreStatus: 'success' })
        }),
      )
    } catch (error) {
      this.set({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }

  readonly loadMoreData = async () => {
    if (!this.remain || this.loadMoreStatus === 'loading') return
    const next = this.page + 1
    this.set({ loadMoreStatus: 'loading' })
    try {
      await this.requests.next(
        () => getJobCircleFeeds(this.city, this.lv2, next),
        action(({ feeds, page = next, remain = 0 }) => {
          const fresh = this.handleFeedsData(feeds)
          const loadMoreStatus = fresh.length > 0 && remain ? 'success' : 'empty'
          this.set({ page, remain, list: [...this.list, ...fresh], loadMoreStatus })
        }),
      )
    } catch {
      this.set({ loadMoreStatus: 'error' })
    }
  }

  readonly onPublishTaskAdd = ({ feeds = [], scrollViewRef }: AddedPosts) =>
    this.pending.add(feeds, this.publishFeedList, scrollViewRef)

  readonly onPublishTaskChange = ([task]: Tasks = []) => {
    const shown = task && this.publishFeedList.find(this.pending.isOf(task))
    if (!shown) return
    const { FAILED } = PublishTaskStatus
    if (task.local_task_status === FAILED && shown.local_task_status !== FAILED)
      ping('job_search_circle.published_failed.show')
    this.pending.change(task, post => updatePublishTask(post, task))
  }

  /** It stands first in the list from now on. */
  readonly onPublishTaskSuccess = ([task]: Tasks = []) => {
    // It may be told twice.
    if (!task || this.wentOnline(task)) return
    ping('job_search_circle.published_successfully.show')
    const isSame = this.pending.isOf(task)
    // Some hosts tell no more than that it is online.
    const shown = this.mergedFeeds.map(itemOf).find(isSame)
    const online = shown && getCardType(shown) && !getCardType(task) ? { ...shown, ...task } : task
    // A later page will bring it too, and a first one may have.
    this.intake.add(online)
    const others = this.list.filter(row => !isSame(itemOf(row)) && !isSameItem(online)(itemOf(row)))
    this.list = [online, ...others]
    this.publishSuccessFeedList = [...this.publishSuccessFeedList, task.hash]
    this.pending.remove([task])
  }

  readonly onPublishTaskDelete = (tasks: Tasks = []) => this.pending.remove(tasks)

  /** Takes the posts out that went online meanwhile: the list comes anew, and has them. */
  readonly clearSuccessPublishFeeds = () => this.remove(this.wentOnline)

  /** Follows what other pages do to the posts. Answers how to stop. */
  readonly listen = () => hearAll(this.news.listen(), this.changes.listen())

  /** The page is closed. */
  readonly close = () => this.requests.drop()

  private readonly wentOnline = (post: FeedItem) => this.publishSuccessFeedList.some(hash => isSameId(hash, post.hash))

  private remove(isGone: (item: FeedItem) => boolean) {
    if (this.list.some(row => isGone(itemOf(row)))) this.set({ list: this.list.filter(row => !isGone(itemOf(row))) })
    this.pending.keep(post => !isGone(post))
  }

  private set(fields: Partial<JobSearchCircleFeedStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
