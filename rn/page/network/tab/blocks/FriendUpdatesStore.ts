/*
 * Holds the friends' posts, the count of new ones and the loading flags for the block that draws
 * them. load fetches through ListRequests, which hands the reply to take; take logs it and stores
 * it if the posts differ from those held. Failures are caught in load, so callers get a number and
 * never a rejection from the request. Changes after construction run inside runInAction, so that
 * MobX sees each as an action.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { readAs, record } from '@/core/record/record'
import { listOf, number, text } from '@/core/record/values'
import { n_fetch } from '@/core/request/n_fetch'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { type BriefFeed, briefFeed } from '@/page/network/tab/blocks/BriefFeed'

/**
 * Two lists arrive in one reply, one for each tab of the feed page.
 */
const reply = record({
  result: text,
  brief_feeds_list_new: listOf(briefFeed),
  brief_feeds_list_all_new: listOf(briefFeed),
  new: number,
})

interface Updates {
  feeds: BriefFeed[]
  new_count: number
}

async function fetchUpdates(): Promise<Updates> {
  const query = { count: 20, not_delete_feed_hint: true, tab: 'acquaint_friend', need_brief: 1 }
  const answer = await n_fetch('contact/feed/v5/d1feed', { query }).then(readAs(reply))
  // A refusal is turned into an error, so load treats it like a failed request and the posts on
  // show stay.
  if (answer.result !== 'ok') throw new Error('Friends’ posts were refused')

  const { brief_feeds_list_new: near = [], brief_feeds_list_all_new: all = [], new: new_count = 0 } = answer
  // Marks a post with the list it came from, which later decides the tab that a tap opens.
  const inTab = (list: BriefFeed[], extra_tab: BriefFeed['extra_tab']) => list.map(feed => ({ ...feed, extra_tab }))
  // Close friends come first, so whoever shows just the head of the list gets posts from 'all'
  // only when the first list is short.
  return { feeds: [...inTab(near, 'acquaint_friend'), ...inTab(all, 'all')], new_count }
}

/** The same posts may come in another order. */
const idsOf = (feeds: readonly BriefFeed[]) =>
  feeds
    .map(({ fid }) => String(fid))
    .sort()
    .join()

/** What friends have posted last. */
export class FriendUpdatesStore {
  /**
   * Observed by reference: a new list must be assigned whole, as a push into this one would go
   * unnoticed.
   */
  feeds: readonly BriefFeed[] = []
  new_count = 0
  /** What the host counts: only whether there is something. */
  is_friend_msg = 0
  isLoading = true
  /** Until the first reply. */
  isNew = true
  private readonly requests = new ListRequests()

  /**
   * The request is asked for at each ping and not stored, so a ping carries what getReq gives at
   * that moment.
   */
  constructor(private readonly getReq: () => Partial<RouteRecord>) {
    makeObservable(this, {
      feeds: observableRef,
      new_count: observable,
      is_friend_msg: observable,
      isLoading: observable,
      isNew: observable,
    })
  }

  /** Answers how many lines there are; 0 when it fails, which leaves what is shown. */
  readonly load = async ({ isSilent = false } = {}) => {
    // A silent load leaves the lines readable while it runs. Either kind ends by setting isLoading
    // to false.
    if (!isSilent) this.showLoading()
    const updates = await this.requests.first(fetchUpdates, this.take).catch(() => undefined)
    runInAction(() => (this.isLoading = false))
    return updates?.feeds.length ?? 0
  }

  readonly showLoading = () => runInAction(() => (this.isLoading = true))

  /**
   * Compares just whether the two numbers are above zero. Going from 2 to 5 changes nothing, from
   * 0 to 3 stores 3, and from 3 to 0 stores 0.
   */
  readonly takeBadge = (count = 0) => {
    if (count > 0 === this.is_friend_msg > 0) return
    runInAction(() => (this.is_friend_msg = count))
  }

  /** The member goes where all of them stand. */
  readonly markSeen = () => runInAction(() => (this.new_count = 0))

  readonly track = (action: string, fields: object) =>
    network_ping_v7({
      event_name: 'network_module',
      module: 'friendUpdates',
      req: this.getReq(),
      action,
      ...fields,
    })

  readonly close = () => this.requests.drop()

  /**
   * Logs before it stores, because the ping of a refresh needs the length of the old list.
   */
  private readonly take = ({ feeds, new_count }: Updates) => {
    const isFirst = this.isNew
    // The first reply counts as a change even when it is empty. Later, fids 3,1 and 1,3 both sort
    // to "1,3" and count as the same; then neither the posts nor new_count are replaced, so a
    // count cleared by markSeen stays cleared.
    const isChanged = isFirst || idsOf(feeds) !== idsOf(this.feeds)
    if (isFirst) this.track('show', { length: feeds.length, new_count })
    else if (isChanged) this.track('refresh', { changed: true, oldCount: this.feeds.length, newCount: feeds.length })
    else this.track('refresh', { changed: false })

    // One action for all fields, so observers don't render between the flag and the posts.
    runInAction(() => {
      this.isNew = false
      if (isChanged) Object.assign(this, { feeds, new_count })
    })
  }
}
