import { computed, makeObservable } from 'mobx'
import { broadcastHandlers, on } from '@/core/events/broadcastHandlers'
import { hearAll } from '@/core/events/broadcastOf'
import { type CardListener, cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { ScrollableList } from '@/page/content/feed/list/queue/AddedPosts'
import { PendingPosts } from '@/page/content/feed/list/queue/PendingPosts'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { feedDeleted } from '@/page/post/actions/feedBroadcasts'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isFeedItem } from '@/page/record/feed/feedIds'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

type Posts = readonly FeedItem[]

interface Added {
  feeds?: Posts
  /** What shows them, if it is a list: it goes to its top. */
  scrollView?: { getFlatListRef: () => ScrollableList | null } | null
}

/** An anonymous post from the same queue has no place on a profile. */
export const toCardStores = (feeds: Posts) => feeds.filter(getPostBlock).map(createStyleStore)

/** What the owner of a profile posts while it is open. A post stays here once it is online. */
export class ProfileFeedPublishStore {
  private readonly pending = new PendingPosts((card: FeedCardStore) => card.data)
  private readonly news = cardNews(() => this.publish_task_list as readonly CardListener[])

  constructor() {
    makeObservable(this, { publish_task_list: computed })
  }

  /** The newest first. */
  get publish_task_list() {
    return this.pending.rows
  }

  readonly onPublishTaskAdd = ({ feeds = [], scrollView }: Added) => {
    scrollView?.getFlatListRef()?.scrollToOffset({ offset: 0, animated: false })
    this.pending.add(toCardStores(feeds), this.publish_task_list)
  }

  /** For callers who name it: a post under a topic is none of its own kind here. */
  readonly onPublishTaskAddTheme = this.onPublishTaskAdd

  readonly onPublishTaskChange = ([post]: Posts = []) => {
    if (!post) return
    this.pending.change(post, shown => {
      // Some hosts tell no more than how it stands.
      const full = getPostBlock(post) ? post : { ...shown.data, ...post }
      const next = updatePublishTask(shown.data, full)
      return next === shown.data ? shown : createStyleStore(next)
    })
  }

  readonly onPublishTaskSuccess = this.onPublishTaskChange

  readonly onPublishTaskDelete = this.pending.remove

  readonly clearPublishTaskList = () => this.pending.keep(() => false)

  readonly _onTaskFeedDeleted = ({ fid }: { fid?: FeedItem['id'] }) =>
    this.pending.keep(({ data }) => !isFeedItem(data, fid))

  private readonly removals = broadcastHandlers(on(feedDeleted, this._onTaskFeedDeleted))

  /** Follows what other pages do to the posts. Answers how to stop. */
  readonly listen = () => hearAll(this.news.listen(), this.removals.listen())

  /** The same for pages that hand over the payloads that they hear. */
  readonly onActionToWebView = (payload: unknown) => {
    this.news.take(payload)
    this.removals.take(payload)
  }
}
