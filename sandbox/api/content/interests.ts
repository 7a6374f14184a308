import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedEntries } from './feedEntries'

/** Posts by the number of the interest. Nobody has written about some. */
const interests: Record<string, number[]> = {
  1: [51301, 51302, 51312],
  2: [51203, 51107],
  3: [51602, 52209],
}

/** What a card of interests fetches for a chosen one. */
export const interestFeeds = new Hono<ApiEnv>().basePath('/open/feed/v6')

interestFeeds.get('/my_interest_feeds', c => {
  const { world, member, params } = c.var
  const posts = interests[params.tag_id ?? ''] ?? []
  const feeds = feedEntries(
    posts.map(post => ({ post })),
    world,
    member,
  )
  return ok<FeedEnvelope>(c, { feeds })
})
