/*
 * Serves the hot list about AI: its tabs, the products by rank dimension, and posts split into
 * today's and earlier ones. The earlier posts are gossips from a fixed range of ids, followed by
 * what engineers wrote.
 */
import { Hono } from 'hono'
import { aiPostsToday, aiProducts, aiRankTabs } from '../../world/aiProducts'
import { gossips } from '../../world/gossip/gossips'
import type { FeedEntry } from '../../world/posts/homePages'
import { posts } from '../../world/posts/posts'
import { professions } from '../../world/professions'
import { stumbles } from '../../world/stumbles'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok, outOfOrder } from '../reply'
import { feedEntries } from './feedEntries'

/** The hot list of AI: what is said about it, and the products. */
export const hotAi = new Hono<ApiEnv>().basePath('/open/feed/v6/hot_rank')

hotAi.get('/ai_tabs', c => ok(c, { data: pageOf(c, aiRankTabs).items }))

hotAi.get('/ai_products', c => {
  const products = aiProducts[c.var.params.rank_dimension ?? ''] ?? []
  return ok(c, { data: pageOf(c, products, products.length).items })
})

const engineers = professions.find(({ title }) => title === '研发工程师')?.members ?? []

hotAi.get('/ai_posts', c => {
  const { world, member, params } = c.var
  // delete is true only while the entry is still there, so a noted stumble fails one request and
  // the next try goes through.
  if (stumbles(world).delete(`page ${params.page} of the earlier posts about AI`)) throw outOfOrder()
  const talk = gossips(world).filter(({ id }) => id > 74003 && id < 74100)
  const earlier: FeedEntry[] = [
    ...talk.map(({ id }) => ({ gossip: id, as: 'style44' as const })),
    ...posts(world)
      .filter(({ id, author }) => id !== 51301 && engineers.includes(author))
      .map(({ id }) => ({ post: id })),
  ]
  // The cut comes before the paging, so the history ends after 28 entries at most.
  const { items, remain } = pageOf(c, earlier.slice(0, 28))
  // Today's posts come with the first page only. A missing page gives NaN, which is not above 0,
  // and so counts as the first.
  const today = Number(params.page) > 0 ? [] : pageOf(c, aiPostsToday).items
  return ok(c, { daily: feedEntries(today, world, member), history: feedEntries(items, world, member), remain })
})
