/*
 * Lists what a creator has written, real-name posts, anonymous ones and job questions, and lets
 * traffic packs be spent on it. `pageOfFeeds` gives the feed lists their common shape, and
 * `spreadOf` adds to some of them whether a pack can still help a post. `/spread_fid` takes a pack
 * off the creator's record and notes the post in `spreads`, which both the log and `spreadOf`
 * read.
 */
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { creators, newCreator, type Spread } from '../../world/creators'
import type { AnonymousPost } from '../../world/gossip/gossips'
import type { Post } from '../../world/posts/Post'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { timeAgo } from '../timeAgo'
import { listItem } from './feedItem'
import { gossipFeedItem, gossipRecord } from './gossipRecord'
import { jobQuestions, ownGossips, ownPosts } from './ownContent'

/** Who is none yet may look too. */
const creatorOf = ({ var: { world, member } }: Context<ApiEnv>) => creators(world).get(member.id) ?? newCreator()

const day = 86_400_000

/** What traffic packs can do for a post. */
function spreadOf(c: Context<ApiEnv>, { id, at }: Post | AnonymousPost, isGossip: boolean) {
  // The kind is compared along with the id, as an anonymous post and a real-name one may share a
  // number.
  const isSpread = creatorOf(c).spreads.some(spread => spread.id === id && spread.isGossip === isGossip)
  if (isSpread) return { spread_status: 1 }
  // Status 0 means that a pack can be used, 2 that the post is too old. A post of 23 hours gets 0,
  // one of exactly 24 hours gets 2, in line with the check in `/spread_fid`.
  return Date.now() - at < day ? { spread_status: 0 } : { spread_status: 2 }
}

function pageOfFeeds<Written extends Post | AnonymousPost>(
  c: Context<ApiEnv>,
  list: Written[],
  itemOf: (post: Written) => FeedItem,
) {
  // `rest` carries the paging fields. `before_id` is the id of the last item on the page, or 0
  // when the page is empty.
  const { items, ...rest } = pageOf(c, list)
  return ok(c, { feeds: items.map(itemOf), before_id: items.at(-1)?.id ?? 0, request_id: crypto.randomUUID(), ...rest })
}

/** A creator's own posts. */
export const creatorFeeds = new Hono<ApiEnv>().basePath('/open/feed/v5')

creatorFeeds.get('/submitted', c =>
  pageOfFeeds(c, ownPosts(c.var.world, c.var.member), post => listItem(post, c.var.world, c.var.member)),
)

creatorFeeds.get('/creator_submitted', c =>
  pageOfFeeds(c, ownPosts(c.var.world, c.var.member), post => ({
    ...listItem(post, c.var.world, c.var.member),
    ...spreadOf(c, post, false),
  })),
)

export const creatorServices = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

creatorServices.get('/creator_submitted_gossips', c =>
  pageOfFeeds(c, ownGossips(c.var.world, c.var.member), post => ({
    ...gossipFeedItem(post, c.var.world, c.var.member),
    ...spreadOf(c, post, true),
  })),
)

creatorServices.get('/my_job_qa_list', c => {
  return pageOfFeeds(c, jobQuestions(c.var.world, c.var.member), post => listItem(post, c.var.world, c.var.member))
})

creatorServices.get('/get_my_publish_bar', c => {
  // Members without a record fall back to level 0 and get no pack fields. The `target` depends
  // only on having no real-name posts, so it can come with or without them.
  const { level = 0, packs = 0, hasNewPacks } = creators(c.var.world).get(c.var.member.id) ?? {}
  return ok(c, {
    data: {
      ...(level > 0 && { spread_pack: packs, show_red_point: hasNewPacks ? 1 : 0 }),
      ...(ownPosts(c.var.world, c.var.member).length === 0 && {
        target: screenRoute('GlobalTopicDetailPage', { id: 7 }),
      }),
    },
  })
})

/** Anonymous posts and traffic packs. */
export const creatorPacks = new Hono<ApiEnv>().basePath('/open/gossip/v3')

creatorPacks.get('/submitted', c => {
  const { items, ...rest } = pageOf(c, ownGossips(c.var.world, c.var.member))
  return ok(c, { data: items.map(post => gossipRecord(post, c.var.world, c.var.member)), ...rest })
})

creatorPacks.get('/get_creator_deposits', c => {
  const creator = creatorOf(c)
  // Looking at the packs clears the red dot that `/get_my_publish_bar` shows. For a member who is
  // no creator this changes a fresh record that is not stored, so nothing stays behind.
  creator.hasNewPacks = false
  return ok(c, { data: { spread_pack: creator.packs } })
})

creatorPacks.post('/spread_fid', c => {
  const { fid, src_type } = c.var.params
  const creator = creatorOf(c)
  const isGossip = src_type === '2'
  // Only the member's own posts are searched, so somebody else's id gets the same error as a
  // deleted post.
  const post = (isGossip ? ownGossips(c.var.world, c.var.member) : ownPosts(c.var.world, c.var.member)).find(
    ({ id }) => String(id) === fid,
  )
  if (!post) throw new ApiError(30023, '该内容已被删除')
  if (Date.now() - post.at >= day) throw new ApiError(30413, '只有24小时内发布的内容可以使用流量包')
  if (creator.packs === 0) throw new ApiError(30414, '没有可用的流量包')
  // The pack is taken only after every check has passed, so a refused request costs nothing.
  creator.packs -= 1
  // Adding at the front keeps the log newest first. Posts without a title are logged by their
  // text.
  creator.spreads.unshift({ isGossip, id: post.id, title: post.title || post.text, at: Date.now() })
  return ok(c)
})

const logRecord = ({ isGossip, id, title, at }: Spread) => ({
  fid: id,
  src_type: isGossip ? 2 : 1,
  title,
  time: timeAgo(at),
})

creatorPacks.get('/get_spread_pack_log', c => {
  const { items, remain } = pageOf(c, creatorOf(c).spreads)
  return ok(c, { data: items.map(logRecord), remain })
})
