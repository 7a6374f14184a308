/*
 * Serves the feed of each sub tab. Two tabs have entries of their own in two columns, while the
 * others share all posts, turned so that each may begin elsewhere. Both kinds go out in the same
 * envelope with the same template.
 */
import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { columnItems, trendItems } from './columnEntries'
import { feedPage } from './feedEntries'

export const askWayFeeds = new Hono<ApiEnv>().basePath('/open/feed')

/** Tabs of two columns. */
const columns: Record<string, typeof trendItems | undefined> = { ai_trend: trendItems, waterfall: columnItems }

/** The feeds of the main page's sub tabs: all posts, of which each tab begins with others. */
askWayFeeds.on(['GET', 'POST'], '/v6/ask_way_feeds', c => {
  const { world, member, params } = c.var
  const { custom_sub_tab_name: tab = '' } = params
  // A tab without an entry here, including a missing name, goes on to the shared posts.
  const inColumns = columns[tab]
  if (inColumns) {
    const { items: feeds, ...rest } = pageOf(c, inColumns(world, member))
    return ok<FeedEnvelope>(c, { feeds, request_id: crypto.randomUUID(), template_id: '4', ...rest })
  }

  const all = posts(world).map(({ id }) => ({ post: id }))
  // The start depends on the length of the tab's name: six letters give 42, and with 40 posts the
  // feed begins at index 2. The posts before it follow at the end, so none is lost. The `|| 1`
  // avoids a remainder by 0 when there are no posts.
  const start = (tab.length * 7) % (all.length || 1)
  return ok<FeedEnvelope>(c, { ...feedPage(c, [...all.slice(start), ...all.slice(0, start)]), template_id: '4' })
})
