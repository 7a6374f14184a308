import { runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping } from '@/core/tracking/ping'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { FeedListActionFirstLoad } from '@/page/content/feed/list/feedListActions'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isSameItem } from '@/page/record/feed/feedIds'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

/** The friend circle, and all friends. */
export type FriendTab = 'acquaint_friend' | 'all'

interface Options {
  /** The post that the member has tapped to come here. */
  maxfid?: number | string
  tab?: string
  /** The tap was on several posts in one line. */
  maxFidCombined?: boolean
  firstPageLoadCallback?: (envelope: FeedEnvelope) => void
  /** What the server says of the first page waits until the tab is shown. */
  needStashInitPagePopText?: boolean
}

type Posts = readonly FeedItem[]

/** What the member's friends post. */
export class FriendFeedListStore extends ApiFeedListStore {
  tab?: string = undefined
  maxFidCombined?: boolean = undefined
  firstPageLoadCallback?: Options['firstPageLoadCallback'] = undefined
  needStashInitPagePopText?: boolean = undefined
  private firstPageExtra: FeedPageParams = {}

  initStore({ maxfid = '', tab, ...options }: Options) {
    this.setApi('contact/feed/v5/d1feed')
    Object.assign(this, { tab, ...options })
    this.enablePullRefresh(true)
    this.setRequestExtra({
      action: 'unkown',
      page_version: 2,
      d1feed_version: 2,
      maxfid,
      tab,
      friend_feed_list_style_6: true,
      support_network_template_card: 1,
    })
  }

  override initDataIfNeed(extra: FeedPageParams = {}) {
    const { feeds, loading_status } = this
    if (feeds.length > 0 || loading_status === 'empty' || loading_status === 'success') return
    return this.getData(FeedListActionFirstLoad, extra)
  }

  override getData(action: string, extra: FeedPageParams = {}) {
    this.firstPageExtra = extra
    return super.getData(action)
  }

  override onRefreshData(params: FeedPageParams) {
    if (params.page) return this.ask(params)
    const extra = this.firstPageExtra
    // A pull asks for the first page as it is.
    this.firstPageExtra = {}
    return this.ask({ ...params, ...extra })
  }

  protected override onFirstPage(envelope: FeedEnvelope) {
    if (envelope.feeds?.length) this.trackMaxFid(envelope)
    this.firstPageLoadCallback?.(envelope)
  }

  /** Whether the post that led here is on the first page. */
  trackMaxFid({ feeds = [] }: Pick<FeedEnvelope, 'feeds'>) {
    const { maxfid } = this.request_extra
    if (!maxfid) return
    const found = feeds.findIndex(isSameItem({ id: maxfid as number }))
    ping('network_friend_feed_max_fid', { maxfid, combined: this.maxFidCombined, position: found, tab: this.tab })
  }

  /** Whether the member works with people from outside. */
  getIsExtrovertedJobs() {
    return kel_get('member/user_type/is_extroverted_jobs').then(readAs(record({ is_extroverted_jobs: flag })))
  }

  // The member's own posts on their way.

  readonly onPublishTaskAdd = (posts: Posts) => {
    const isNew = ({ hash }: FeedItem) => !this.mergedFeeds.some(({ data }) => data.hash === hash)
    this.showOwn([...this.js2MobxFeeds(posts.filter(isNew)), ...this.publish_task_list])
  }

  readonly onPublishTaskDelete = (posts: Posts) =>
    this.showOwn(this.publish_task_list.filter(({ data }) => !posts.some(({ hash }) => hash === data.hash)))

  readonly onPublishTaskChange = ([post]: Posts) => {
    const card = post && this.publish_task_list.find(({ data }) => data.hash === post.hash)
    // Some hosts tell no more than how it stands.
    if (card) card.takeItem(updatePublishTask(card.data, getPostBlock(post) ? post : { ...card.data, ...post }))
  }

  readonly onPublishTaskSuccess = (posts: Posts) => {
    this.onPublishTaskChange(posts)
    this._onTaskSuccess()
  }

  /** A post that was sent another way, and is online. */
  readonly showPost = (post?: FeedItem) => {
    if (!post || this.feeds.some(({ data }) => isSameItem(post)(data))) return
    runInAction(() => {
      this.showOnline(this.js2MobxFeeds([post]))
      // There may have been none.
      this.loading_status = 'success'
    })
  }

  private showOwn(cards: FriendFeedListStore['publish_task_list']) {
    runInAction(() => (this.publish_task_list = cards))
  }
}
