import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { like, unlike } from '../../world/posts/likes'
import { unwantedOf } from '../../world/posts/ownLists'
import { posts } from '../../world/posts/posts'
import { refreshPosts } from '../../world/posts/refreshPosts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { feedItem, likerList } from './feedItem'
import { findPost } from './findPost'

export const feed = new Hono<ApiEnv>().basePath('/open/feed')

feed.get('/v6/home_feeds', c => {
  const { world, member, params } = c.var
  const { page = '0', reason = 'first_load' } = params
  if (page === '0' && reason !== 'first_load') refreshPosts(world)

  const unwanted = unwantedOf(world, member.id)
  const { items, ...rest } = pageOf(
    c,
    posts(world).filter(({ id }) => !unwanted.has(id)),
  )
  return ok<FeedEnvelope>(c, {
    feeds: items.map(post => feedItem(post, world, member)),
    before_id: items.at(-1)?.id ?? 0,
    request_id: crypto.randomUUID(),
    ...rest,
  })
})

feed.get('/v6/feed_detail_header', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  const item = feedItem(post, world, member)
  return ok<{ feed: FeedItem; feed_type: string }>(c, {
    feed: { ...item, style1: { ...item.style1, like_list: likerList(post, world) } },
    feed_type: 'feed',
  })
})

feed.get('/v5/like', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  if (params.like === '1') like(post, member.id, Number(params.like_type ?? 0))
  else unlike(post, member.id)
  return ok(c)
})
