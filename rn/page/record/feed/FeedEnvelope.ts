import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { feedItem } from '@/page/record/feed/FeedItem'

/** One page of a feed list. */
export const feedEnvelope = record({
  feeds: listOf(feedItem),
  /** More pages follow while it is above 0. */
  remain: number,
  page: number,
  before_id: id,
  request_id: text,
  template_id: id,
  /** What a refresh brought, in words. */
  pop_text: text,
  total: number,
  /** What the posts are about, in lists that offer a choice. */
  current_profession: record({ id, title: text }),
  current_country: record({ id, name: text }),
  /** When a list that was kept was written, in milliseconds. */
  cache_data_time: number,
})

export interface FeedEnvelope extends Shaped<typeof feedEnvelope> {}
