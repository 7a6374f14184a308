import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import { unwantedOf } from '../../world/posts/ownLists'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { feedItem } from './feedItem'

export const askWayFeeds = new Hono<ApiEnv>().basePath('/open/feed')

/** The feeds of the main page's sub tabs: all posts, of which each tab begins with others. */
askWayFeeds.post('/v6/ask_way_feeds', c => {
  const { world, member, params } = c.var
  const unwanted = unwantedOf(world, member.id)
  const wanted = posts(world).filter(({ id }) => !unwanted.has(id))
  const start = ((params.custom_sub_tab_name?.length ?? 0) * 7) % (wanted.length || 1)
  const { items, ...rest } = pageOf(c, [...wanted.slice(start), ...wanted.slice(0, start)])
  return ok<FeedEnvelope>(c, {
    feeds: items.map(post => feedItem(post, world, member)),
    before_id: items.at(-1)?.id ?? 0,
    request_id: crypto.randomUUID(),
    template_id: '4',
    ...rest,
  })
})
