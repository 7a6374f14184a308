import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** One page of a feed list. */
export interface FeedEnvelope {
  feeds?: FeedItem[]
  /** More pages follow while it is above 0. */
  remain?: number
  page?: number
  before_id?: number | string
  request_id?: string
}
