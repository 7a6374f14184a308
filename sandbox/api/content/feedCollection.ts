/*
 * Answers one route with a titled list of posts and anonymous posts, chosen by its id. Both the
 * fixed list and the member's own are plain feed entries, which feedEntries turns into items,
 * leaving out what is deleted or unwanted.
 */
import { Hono } from 'hono'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { FeedEntry } from '../../world/posts/homePages'
import { collectionOf } from '../../world/posts/ownLists'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedEntries } from './feedEntries'

export const feedCollection = new Hono<ApiEnv>().basePath('/open/gossip/v3/collection')

/**
 * 51301 stands here twice on purpose of its kind: once as a post, once as a gossip. The two are
 * looked up in separate lists.
 */
const reading: FeedEntry[] = [
  { post: 51107 },
  { gossip: 72001, as: 'gossip' },
  { post: 52209 },
  { post: 51301 },
  { gossip: 51301, as: 'gossip' },
  { post: 52201 },
]

/** What the member has collected, the latest first. */
const ownCollection = ({ world, member }: ApiEnv['Variables']): FeedEntry[] => [
  ...[...collectionOf(world, member.id)].toReversed().map(post => ({ post })),
  ...[...memberGossip(world, member.id).collected].toReversed().map(gossip => ({ gossip, as: 'gossip' as const })),
]

/** Posts that an editor has put together, or the member. The second one is still empty. */
feedCollection.get('/get_contents_by_id', c => {
  const { world, member, params } = c.var
  // id wins over collection_id. An id that is neither own nor 2, or none at all, gets the reading
  // list.
  const id = params.id ?? params.collection_id
  if (id === 'own') return ok(c, { title: '收藏', contents: feedEntries(ownCollection(c.var), world, member) })
  return ok(c, { title: '周末慢慢读', contents: feedEntries(id === '2' ? [] : reading, world, member) })
})
