import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { feedItem } from '@/page/record/feed/FeedItem'

/** One page of a list of anonymous posts, as the server sends it: posts, cards and ads. */
export const gossipPage = record({
  data: listOf(feedItem),
  /** More entries follow. */
  remain: flag,
  request_id: text,
  /** Told after a refresh. */
  pop_text: text,
})

export interface GossipPage extends Shaped<typeof gossipPage> {}

/** The same page as feeds bring theirs. */
export const asFeedPage = <Page extends GossipPage>(page: Page) => ({
  ...page,
  feeds: page.data,
  remain: Number(page.remain ?? 0),
})

export type AsFeedPage<Page extends GossipPage> = Omit<Page, 'remain'> & FeedEnvelope
