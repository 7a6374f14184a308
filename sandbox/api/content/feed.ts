import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { homePages } from '../../world/posts/homePages'
import { like, unlike } from '../../world/posts/likes'
import { withoutBlock } from '../../world/posts/postExtras'
import { posts } from '../../world/posts/posts'
import { refreshPosts } from '../../world/posts/refreshPosts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { feedEntries } from './feedEntries'
import { feedItem, likerList } from './feedItem'
import { findPost } from './findPost'

export const feed = new Hono<ApiEnv>().basePath('/open/feed')

feed.get('/v6/home_feeds', c => {
  const { world, member, params } = c.var
  const { page: number = '0', reason = 'first_load' } = params
  const pages = homePages(world)
  const comesAgain = number === '0' && reason !== 'first_load'
  const fresh = comesAgain ? refreshPosts(world) : 0

  // What came since then stands above the first page, and moves no other.
  const { items, remain, page } = pageOf(c, pages, 1)
  const known = new Set(pages.flat().map(entry => ('post' in entry ? entry.post : undefined)))
  const newer = posts(world).slice(
    0,
    posts(world).findIndex(({ id }) => known.has(id)),
  )
  const entries = [...(page === 0 ? newer.map(({ id }) => ({ post: id })) : []), ...items.flat()]
  const feeds = items.length ? feedEntries(entries, world, member) : []
  return ok<FeedEnvelope>(c, {
    feeds,
    before_id: feeds.at(-1)?.id ?? 0,
    request_id: crypto.randomUUID(),
    remain: remain * 10,
    page,
    pop_text: comesAgain ? (fresh ? `为你更新了 ${fresh} 条动态` : '暂时没有新动态，先喝口水') : undefined,
  })
})

feed.get('/v6/feed_detail_header', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  const { style1, ...item } = feedItem(post, world, member)
  return ok<{ feed: FeedItem; feed_type: string }>(c, {
    feed: withoutBlock.has(post.id) ? item : { ...item, style1: { ...style1, like_list: likerList(post, world) } },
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
