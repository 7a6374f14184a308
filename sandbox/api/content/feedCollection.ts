import { Hono } from 'hono'
import type { FeedEntry } from '../../world/posts/homePages'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedEntries } from './feedEntries'

export const feedCollection = new Hono<ApiEnv>().basePath('/open/gossip/v3/collection')

const reading: FeedEntry[] = [
  { post: 51107 },
  { gossip: 72001, as: 'gossip' },
  { post: 52209 },
  { post: 51301 },
  { gossip: 51301, as: 'gossip' },
  { post: 52201 },
]

/** Posts that an editor has put together. The second one is still empty. */
feedCollection.get('/get_contents_by_id', c => {
  const { world, member, params } = c.var
  const entries = (params.id ?? params.collection_id) === '2' ? [] : reading
  return ok(c, { title: '周末慢慢读', contents: feedEntries(entries, world, member) })
})
