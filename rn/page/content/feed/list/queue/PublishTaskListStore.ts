import { action, computed, makeObservable, observableRef } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import { type AddedPosts, showTop } from '@/page/content/feed/list/queue/AddedPosts'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { withoutFeed, withoutGossip } from '@/page/content/record/feed/feedChanges'
import { getCardType } from '@/page/content/record/feed/getCardType'

type Posts = readonly FeedItem[]
type Id = FeedItem['id']

const isSameTask =
  ({ hash }: FeedItem) =>
  (other: FeedItem) =>
    hash !== undefined && other.hash === hash

/** A feed with the member's own posts above it while they are on their way. */
export abstract class PublishTaskListStore<
  Envelope extends FeedEnvelope = FeedEnvelope,
> extends PagedFeedStore<Envelope> {
  publishFeedList: Posts = []

  constructor() {
    super()
    makeObservable(this, {
      publishFeedList: observableRef,
      mergedFeeds: computed,
      onPublishTaskAdd: action,
      onPublishTaskChange: action,
      onPublishTaskDelete: action,
      onPublishTaskSuccess: action,
      clearPublishTaskList: action,
      removeGossip: action,
    })
  }

  /** What the page draws. */
  get mergedFeeds(): Posts {
    return [...this.publishFeedList, ...this.list]
  }

  /** The items that the list does not have yet. */
  readonly handleFeedsData = (feeds: FeedItem[], request_id?: string) =>
    this.prepareItems({ feeds, request_id } as Envelope, this.intake)

  readonly onPublishTaskAdd = ({ feeds = [], scrollViewRef }: AddedPosts) => {
    const fresh = feeds.filter(post => !this.mergedFeeds.some(isSameTask(post)))
    if (fresh.length === 0) return
    this.publishFeedList = [...fresh, ...this.publishFeedList]
    showTop(scrollViewRef)
  }

  /** It goes on, or has failed. */
  readonly onPublishTaskChange = ([post]: Posts = []) => {
    const stored = post && this.publishFeedList.find(isSameTask(post))
    const next = stored && updatePublishTask(stored, post)
    if (next !== stored)
      this.publishFeedList = this.publishFeedList.map(known => (known === stored ? next : known)) as Posts
  }

  readonly onPublishTaskDelete = (posts: Posts = []) => {
    this.publishFeedList = this.publishFeedList.filter(known => !posts.some(isSameTask(known)))
  }

  /** It is online, and stands first in the list from now on. */
  readonly onPublishTaskSuccess = ([post]: Posts = []) => {
    if (!post) return
    // It may be told twice.
    const known = this.mergedFeeds.find(isSameTask(post))
    // Some hosts tell no more than that it is online.
    const full = getCardType(post) ? post : { ...known, ...post }
    const online = known ? updatePublishTask(known, full) : full
    this.onPublishTaskDelete([post])
    // A later page will bring it too.
    this.intake.add(online)
    const isSame = isSameTask(online)
    this.list = [online, ...this.list.filter(item => !isSame(item) && !isSameId(item.id, online.id))]
  }

  readonly clearPublishTaskList = () => {
    this.publishFeedList = []
  }

  /** An anonymous post was removed somewhere else. */
  readonly removeGossip = ({ id, gid = id }: { id?: Id; gid?: Id } = {}) => this.deleteGossip({ id: gid })

  override deleteFeed({ fid }: { fid?: Id }) {
    super.deleteFeed({ fid })
    this.publishFeedList = withoutFeed(this.publishFeedList, fid)
  }

  override deleteGossip({ id }: { id?: Id }) {
    super.deleteGossip({ id })
    this.publishFeedList = withoutGossip(this.publishFeedList, id)
  }
}
