/*
 * Keeps one array of feed items in step with what happens to the same posts elsewhere. Broadcasts
 * come in either through `listen` or, already decoded, through `actionToWebviewHandler`; both use
 * the same handler table, and the picture viewer joins at the same update methods. Edits hand the
 * current array to a change helper, while deletions and insertions assign a new array. Loading is
 * left to heirs, which fill the list and its position.
 */
import { action, makeObservable, observable, observableRef } from 'mobx'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { type ImagePreviewChange, tellPreviewChange } from '@/page/content/feed/list/imagePreviewChanged'
import {
  contentVoted,
  feedActionChanged,
  feedCollected,
  feedCommentChanged,
  feedDeleted,
  feedUnwilled,
} from '@/page/post/actions/feedBroadcasts'
import { cardDeleted, gossipActionChanged, gossipDeleted, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import { onGossipMenu } from '@/page/post/actions/onGossipMenu'
import { feedRemoved, feedsInserted } from '@/page/post/actions/scriptEvents'
import { themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import {
  changeCollected,
  changeComments,
  changeFeed,
  changeGossip,
  changeGossipMenu,
  changeGossipVote,
  changeTheme,
  changeVote,
  type VoteData,
  withoutFeed,
  withoutGossip,
} from '@/page/record/feed/feedChanges'
import { isSameItem } from '@/page/record/feed/feedIds'
import type { RemovedPosts } from '@/page/record/feed/removedPosts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'

type Id = FeedItem['id']

/** A broadcast as a page hands it over. */
export interface HeardEvent {
  data?: unknown
  action?: string
}

/** What feed lists have in common: the items, the state of their loading, and the changes that other pages announce. */
export class FeedListBase {
  /**
   * Observed by reference, so only assigning another array notifies those who read `list`;
   * changing this one in place would go unnoticed here.
   */
  list: readonly FeedItem[] = []
  page = 0
  /**
   * Deleting or inserting items here does not adjust this count; `PagedFeedStore` sets it together
   * with `page` and `before_id` from each envelope.
   */
  remain = 0
  before_id: number | string = 0
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  loadMoreStatus: LoadStatus = 'success'

  /**
   * The arrow functions look up `this.…` when a broadcast arrives, so a method that an heir
   * overrides is the one that runs.
   */
  private readonly handlers = broadcastHandlers(
    on(feedActionChanged, change => this.updateFeedAction(change)),
    on(feedDeleted, post => this.deleteFeed(post)),
    on(feedUnwilled, post => this.deleteFeed(post)),
    on(feedCollected, post => this.updateFeedCollected(post)),
    on(contentVoted, ({ voteData }) => this.updateContentVote(voteData)),
    on(feedCommentChanged, change => changeComments(this.list, change)),
    on(themeFollowed, change => changeTheme(this.list, change)),
    on(gossipActionChanged, change => this.updateGossipFeedAction(change)),
    on(gossipUpdated, post => this.updateGossipFeedVote(post)),
    ...onGossipMenu((...change) => changeGossipMenu(this.list, ...change)),
    on(gossipDeleted, post => this.deleteGossip(post)),
    on(cardDeleted, post => this.deleteGossip(post)),
  )

  /**
   * The methods marked as actions are those that assign `list`. The update methods assign nothing
   * on this object and leave the work to the helpers.
   */
  constructor() {
    makeObservable(this, {
      list: observableRef,
      page: observable,
      remain: observable,
      before_id: observable,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      loadMoreStatus: observable,
      deleteFeed: action,
      deleteGossip: action,
      removeItem: action,
      insertBelow: action,
    })
  }

  /** Follows what other pages do to the same posts. Answers how to stop. */
  readonly listen = () =>
    hearAll(
      this.handlers.listen(),
      feedRemoved.hear(item => this.removeItem(item)),
      feedsInserted.hear(({ item, feeds }) => this.insertBelow(item, feeds)),
      this.listenBesides(),
    )

  /** What else an heir follows. */
  protected listenBesides() {
    // `listen` passes this result to `hearAll` with the others, so there must be a function to
    // call even when nothing is followed.
    return () => {}
  }

  /** The same for pages that hand over the broadcasts that they hear, decoded. */
  readonly actionToWebviewHandler = (event: HeardEvent) => this.takeEvent(event)

  /** The member liked, shared or commented in the host's picture viewer. */
  readonly actionToImgPreviewChange = (change: ImagePreviewChange) =>
    tellPreviewChange(change, {
      onPost: post => this.updateFeedAction(post),
      onGossip: post => this.updateGossipFeedAction(post),
    })

  /**
   * Reaches the handler table only: `feedRemoved`, `feedsInserted` and whatever `listenBesides`
   * follows are heard through `listen` alone.
   */
  protected takeEvent({ data, action }: HeardEvent) {
    this.handlers.take(data, action)
  }

  updateFeedAction(change: FeedChange) {
    changeFeed(this.list, change)
  }

  updateGossipFeedAction(change: GossipChange) {
    changeGossip(this.list, change)
  }

  updateGossipFeedVote(post: Pick<Gossip, 'id' | 'vote'>) {
    changeGossipVote(this.list, post)
  }

  /**
   * The default lets a broadcast without `voteData` through; the helper then gets an undefined id
   * and result.
   */
  updateContentVote({ voteInfo, voteResult }: VoteData = {}) {
    changeVote(this.list, voteInfo?.fid, voteResult)
  }

  updateFeedCollected({ fid, is_collected }: { fid?: Id; is_collected?: unknown }) {
    changeCollected(this.list, fid, is_collected)
  }

  deleteFeed(removed: RemovedPosts) {
    this.list = withoutFeed(this.list, removed)
  }

  deleteGossip({ id }: { id?: Id }) {
    this.list = withoutGossip(this.list, id)
  }

  /** A card takes itself out. */
  removeItem(item: FeedItem) {
    // The check comes first because `filter` always makes a new array, which would notify
    // observers even when the item is not here.
    if (this.list.some(isSameItem(item))) this.list = this.list.filter(known => !isSameItem(item)(known))
  }

  insertBelow(item: FeedItem, feeds: FeedItem[]) {
    // `findIndex` gives -1 for an unknown item, so 0 means "not in this list"; an item at index 2
    // gives 3, the place right after it.
    const end = this.list.findIndex(isSameItem(item)) + 1
    if (end === 0) return
    // Other lists get the same records, and each has copies of its own.
    const fresh = this.freshItems(feeds.map(feed => ({ ...feed })))
    // With [a, b, c], item b and fresh [x], `end` is 2 and the result is [a, b, x, c].
    this.list = [...this.list.slice(0, end), ...fresh, ...this.list.slice(end)]
  }

  /** Those that the list does not have yet, stamped. */
  protected freshItems(feeds: FeedItem[]): readonly FeedItem[] {
    // Only the given feeds are passed, not `list`. `PagedFeedStore` overrides this to ask its own
    // intake, which remembers what was taken since the first page.
    return updateFeedEnvelopHash({ feeds }).feeds
  }
}
