/*
 * Keeps the member's own posts of one kind page by page, on top of `PagedFeedStore`. The source of
 * the pages and the map of cards come from the caller.
 */
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import type { FeedCardMap } from '@/page/post/FeedCard'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** Answers a page, which begins before the given post. */
export type AskContent = (page: number, before_id: number | string) => Promise<FeedEnvelope>

/** What the member has written, of one kind. */
export class OwnContentStore extends PagedFeedStore {
  protected override readonly mayHaveNone = true
  /**
   * Field initialisers run after `super()`, so the base class has already set up `pages`.
   */
  readonly load = this.pages.load
  readonly pull = this.pages.refresh

  constructor(
    private readonly ask: AskContent,
    private readonly cards: FeedCardMap,
  ) {
    super()
  }

  get isPulled() {
    return this.pages.refreshing
  }

  /**
   * `gid` wins where both are sent; `id` stands in when it is missing.
   */
  protected override listenBesides() {
    return hearGossipRemoved(({ id, gid = id }) => this.deleteGossip({ id: gid }))
  }

  /**
   * The first page begins from 0, later ones from `before_id`. Posts for which `findCard` finds no
   * card are dropped, so a page can end up shorter than the one received.
   */
  protected override async askPage(page: number) {
    const { feeds, ...envelope } = await askWithFeedNews(() => this.ask(page, page > 0 ? this.before_id : 0))
    return { ...envelope, feeds: feeds?.filter(item => findCard(item, this.cards)) }
  }
}
