import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, type id, listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { gossip } from '@/page/content/record/gossip/Gossip'

/** A page of a general circle. */
export const circleFeeds = record({
  /** Anonymous posts, and cards that say by `card_type` what they are. */
  data: listOf(gossip),
  remain: number,
  /** The member may only look at the circle. */
  is_general_circle_glanced: number,
  is_followed: flag,
})

export interface CircleFeeds extends Shaped<typeof circleFeeds> {}

export interface CircleFeedParams {
  general_circle_id?: Shaped<typeof id>
  /** The member. */
  uid?: Shaped<typeof id>
  page?: number
  [field: string]: unknown
}

/** What is written in a circle of an industry or a field. */
export const getFeedsApi = (params: CircleFeedParams) =>
  kel_get('gossip/v3/general_circle_feeds', { ...params, count: 10 }).then(readAs(circleFeeds))
