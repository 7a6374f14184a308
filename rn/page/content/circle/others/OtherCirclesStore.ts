/*
 * Feeds the list of posts from other companies' circles. The base class runs the paging and calls
 * askPage for each page; this class supplies the request, picks which items are drawn and keeps
 * the circle name for the title.
 */
import { makeObservable, observable, runInAction } from 'mobx'
import { readAs, record } from '@/core/record/record'
import { flag, listOf, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { isGossip } from '@/page/content/circle/circleEntryKinds'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { asFeedPage } from '@/page/record/gossip/GossipPage'

const hotPosts = record({
  data: listOf(feedItem),
  remain: flag,
  request_id: text,
  /** What the circles have in common. */
  circle: record({ name: text }),
})

/** What is much read in the circles of other companies. */
export class OtherCirclesStore extends GossipListStore {
  name = ''
  protected override readonly mayHaveNone = true
  /**
   * Field initialisers run after super(), so pages from the base class is already there.
   */
  readonly load = this.pages.load

  constructor(private readonly webcid: number | string) {
    super()
    makeObservable(this, { name: observable })
  }

  protected override draws(item: FeedItem) {
    return isGossip(item)
  }

  protected override async askPage(page: number) {
    const reply = await askWithGossipNews(() =>
      kt_get(circlePaths.otherHotPosts, { webcid: this.webcid, page }).then(readAs(hotPosts)),
    )
    // A page without a name keeps the one known so far, so loading more cannot blank the title.
    // The action is needed because the code after an await runs outside of one.
    runInAction(() => (this.name = reply.circle?.name ?? this.name))
    return asFeedPage(reply)
  }
}
