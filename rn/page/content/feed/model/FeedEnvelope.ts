import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { feedItem } from '@/page/content/feed/model/FeedItem'

/** One page of a feed list. */
export const feedEnvelope = record({
  feeds: listOf(feedItem),
  /** More pages follow while it is above 0. */
  remain: number,
  page: number,
  before_id: id,
  request_id: text,
})

export interface FeedEnvelope extends Shaped<typeof feedEnvelope> {}
