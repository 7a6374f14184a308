import { action, computed, makeObservable } from 'mobx'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import type { AddedPosts } from '@/page/content/feed/list/queue/AddedPosts'
import { PendingPosts } from '@/page/content/feed/list/queue/PendingPosts'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isGossipItem, isSameItem } from '@/page/record/feed/feedIds'
import { getCardType } from '@/page/record/feed/getCardType'
import { isRemoved, type RemovedPosts } from '@/page/record/feed/removedPosts'

type Posts = readonly FeedItem[]
type Id = FeedItem['id']

interface RemovedGossip {
  id?: Id
  gid?: Id
  card_type?: string
  uuid?: string
  /** An ad with the same number stays. */
  isPost?: boolean
}

/** A feed with the member's own posts above it while they are on their way. */
export abstract class PublishTaskListStore<
  Envelope extends FeedEnvelope = FeedEnvelope,
> extends PagedFeedStore<Envelope> {
  protected readonly pending = new PendingPosts((post: FeedItem) => post)

  constructor() {
    super()
    makeObservable(this, { mergedFeeds: computed, onPublishTaskSuccess: action, removeGossip: action })
  }

  get publishFeedList(): Posts {
    return this.pending.rows
  }

  /** What the page draws. */
  get mergedFeeds(): Posts {
    return [...this.publishFeedList, ...this.list]
  }

  /** What a page brings is online, also when the host has not told so yet. */
  protected override showItems(items: Posts, isFirst: boolean) {
    super.showItems(items, isFirst)
    this.pending.remove(items)
  }

  /** The items that the list does not have yet. */
  readonly handleFeedsData = (feeds: FeedItem[], request_id?: string) =>
    this.prepareItems({ feeds, request_id } as Envelope, this.intake)

  readonly onPublishTaskAdd = ({ feeds = [], scrollViewRef }: AddedPosts) =>
    this.pending.add(feeds, this.mergedFeeds, scrollViewRef)

  /** It goes on, or has failed. */
  readonly onPublishTaskChange = ([post]: Posts = []) =>
    post && this.pending.change(post, shown => updatePublishTask(shown, post))

  readonly onPublishTaskDelete = this.pending.remove

  /** It is online, and stands first in the list from now on. */
  readonly onPublishTaskSuccess = ([post]: Posts = []) => {
    if (!post) return
    const isSame = this.pending.isOf(post)
    // It may be told twice.
    const known = this.mergedFeeds.find(isSame)
    // Some hosts tell no more than that it is online.
    const full = getCardType(post) ? post : { ...known, ...post }
    const online = known ? updatePublishTask(known, full) : full
    this.pending.remove([post])
    // A later page will bring it too.
    this.intake.add(online)
    this.list = this.list.filter(item => !isSame(item) && !isSameItem(online)(item))
    this.showOwn(online)
  }

  readonly clearPublishTaskList = () => this.pending.keep(() => false)

  /** An anonymous post, or a card among them, was removed somewhere else. */
  readonly removeGossip = ({ id, gid, ...card }: RemovedGossip = {}) =>
    this.deleteGossip({ id: id ?? gid, isPost: id === undefined, ...card })

  override deleteFeed(removed: RemovedPosts) {
    super.deleteFeed(removed)
    this.pending.keep(post => !isRemoved(post, removed))
  }

  override deleteGossip({ id }: Omit<RemovedGossip, 'gid'>) {
    super.deleteGossip({ id })
    this.pending.keep(post => !isGossipItem(post, id))
  }
}
