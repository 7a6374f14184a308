/*
 * Serves the home feed with its other tabs, the head of a single post, and the switching of a
 * like. The feed route first looks for a tab with entries of its own and only then builds the home
 * feed, from ready pages plus what belongs above the first one. The detail and like routes both
 * find their post through findPost, and both the feed and the detail header draw on the same world
 * that likes change.
 */
import { Hono } from 'hono'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { cued } from '../../world/posts/cued'
import { discoverEntries, friendEntries } from '../../world/posts/friendEntries'
import { homePages, newEntries } from '../../world/posts/homePages'
import { like, unlike } from '../../world/posts/likes'
import { glanced, withoutBlock } from '../../world/posts/postExtras'
import { refreshPosts } from '../../world/posts/refreshPosts'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { feedEntries, feedPage } from './feedEntries'
import { feedItem, likerList } from './feedItem'
import { findPost } from './findPost'

export const feed = new Hono<ApiEnv>().basePath('/open/feed')

/** What other tabs than the home feed tell of. */
const otherTabs: Record<string, typeof friendEntries> = { friends: friendEntries, discover_list: discoverEntries }

feed.get('/v6/home_feeds', c => {
  const { world, member, params } = c.var
  const { page: number = '0', reason = 'first_load', page_tab = 'home', fid } = params
  const entries = otherTabs[page_tab]?.(world, member.id)
  if (entries) return ok<FeedEnvelope>(c, feedPage(c, entries))

  // Each element is a whole page of entries. That is why pageOf is asked for one element at a time
  // below, and why its remain, a number of pages, is multiplied by 10 for the app.
  const pages = homePages(world)
  const comesAgain = number === '0' && reason !== 'first_load'
  // This runs before newEntries is read, so that the posts a refresh brings can stand on top in
  // the same reply. Its result also fills pop_text.
  const fresh = comesAgain ? refreshPosts(world) : 0

  // Above the first page stand the post of the message that led here, and what came since then. They move no other page.
  const { items, remain, page } = pageOf(c, pages, 1)
  const top = page === 0 ? [...(fid ? [{ post: Number(fid) }] : []), ...newEntries(world)] : []
  // When no page is left the feed is empty as a whole: even the entries for the top are not sent.
  const feeds = items.length ? feedEntries([...top, ...items.flat()], world, member) : []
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
  // The block is taken apart from the item so that a post listed in withoutBlock can be answered
  // without any style1.
  const { style1, ...item } = feedItem(post, world, member)
  const header = {
    ...style1.header,
    cue_button:
      post.author === member.id ? undefined : { text: '关注', is_cue: cued(world, member.id).has(post.author) ? 1 : 0 },
  }
  const whole = { ...style1, header, like_list: likerList(post, world, member) }
  return ok<{ feed: FeedItem; feed_type: string; is_general_circle_glanced: number }>(c, {
    feed: withoutBlock.has(post.id) ? item : { ...item, style1: whole },
    feed_type: 'feed',
    is_general_circle_glanced: glanced.has(post.id) ? 1 : 0,
  })
})

feed.get('/v5/like', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  // Without like_type the like is of kind 0. Any value of like other than 1, or none, takes the
  // like back.
  if (params.like === '1') like(post, member.id, Number(params.like_type ?? 0))
  else unlike(post, member.id)
  return ok(c)
})
