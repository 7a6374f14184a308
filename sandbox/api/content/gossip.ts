/*
 * Answers what a member does with anonymous posts: reading, liking, voting, following, deleting,
 * sharing and hiding. Each route for a single post starts with findGossip, which throws for a
 * missing post before anything is changed. Likes, followers and votes are kept on the post itself,
 * hidden posts with the member in memberGossip, which the list reads back.
 */
import { type Context, Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { removeGossip } from '../../world/company/companyReviews'
import { gossips } from '../../world/gossip/gossips'
import { hasNickname, memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { checkDoor, placeIn } from './circleDoor'
import { circleGlance } from './circleGlance'
import { findGossip } from './findGossip'
import { gossipRecord } from './gossipRecord'
import { voteBlock } from './voteBlock'

/** What members do to anonymous posts. */
export const gossip = new Hono<ApiEnv>().basePath('/open/gossip/v3')

gossip.get('/get', c => {
  const { world, member } = c.var
  const { unwanted } = memberGossip(world, member.id)
  const { items, ...rest } = pageOf(
    c,
    gossips(world).filter(({ id }) => !unwanted.has(id)),
  )
  return ok(c, { data: items.map(post => gossipRecord(post, world, member)), request_id: crypto.randomUUID(), ...rest })
})

gossip.get('/detail_header', c => {
  const { world, member } = c.var
  const post = findGossip(c)
  checkDoor(post, member)
  return ok(c, { gossip: gossipRecord(post, world, member), ...circleGlance(post, member), ...placeIn(post, member) })
})

gossip.get('/like', c => {
  const { member, params } = c.var
  const { likers } = findGossip(c)
  // Any like value other than 1 takes the like back. An id that is already in likers is not added
  // twice, so a repeated request leaves the count as it is.
  if (params.like === '1') likers.add(member.id)
  else likers.delete(member.id)
  return ok(c, { show_update_uniqname_guide: params.like === '1' && !hasNickname(c.var.world, member.id) ? 1 : 0 })
})

function findPoll(c: Context<ApiEnv>) {
  const { poll } = findGossip(c)
  if (!poll) throw new ApiError(30404, '投票已结束')
  return poll
}

gossip.get('/case_a_vote', c => {
  const { member, params } = c.var
  const poll = findPoll(c)
  const chosen = (params.option_ids ?? '').split(',').map(Number)
  // The result is picked from the poll's own options, so unknown and repeated ids fall away before
  // the limit is checked: 2,2,9 in a poll with options 1 to 3 gives [2].
  const known = poll.options.filter(({ id }) => chosen.includes(id)).map(({ id }) => id)
  // An upper_limit of 0 sets no limit. An empty vote is refused, since taking a vote back has its
  // own route.
  if (known.length === 0 || (poll.upper_limit > 0 && known.length > poll.upper_limit))
    throw new ApiError(30406, '请重新选择')
  // Keyed by member, so voting again replaces the earlier choice.
  poll.voters.set(member.id, known)
  return ok(c, voteBlock(poll, member.id))
})

gossip.get('/cancel_case_a_vote', c => {
  const poll = findPoll(c)
  poll.voters.delete(c.var.member.id)
  return ok(c, voteBlock(poll, c.var.member.id))
})

gossip.get('/follow', c => {
  const { member, params } = c.var
  const { followers } = findGossip(c)
  if (params.status === '1') followers.add(member.id)
  else followers.delete(member.id)
  return ok(c)
})

gossip.get('/del', c => {
  const { world, member, params } = c.var
  const post = findGossip(c, params.gids)
  if (post.author !== member.id) throw new ApiError(30403, '只能删除自己的帖子')
  removeGossip(world, post)
  return ok(c, { gossips: [{ id: post.id, deleted: 1 }] })
})

gossip.get('/stext', c => {
  const { member, params } = c.var
  const { id, title, text, circle } = findGossip(c)
  // Only a missing title falls back to the text; an empty one is kept.
  const short = title ?? text.slice(0, 30)
  return ok(c, {
    title: short,
    desc: '来自栖栖的匿名讨论，看看大家怎么说',
    url: `${AppConfig.node}gossip/detail?gid=${id}&share_euid=s${member.id}`,
    share_publish_text: `分享帖子：${short}`,
    ...(params.share_channel === '9' && { user_webcid: String(member.company ?? '') }),
    ...(params.share_channel === '12' && circle?.combined && { combo_id: '10000' }),
  })
})

gossip.post('/unwill_gossip', c => {
  const { world, member } = c.var
  // The id is stored for this member alone, so the post leaves this member's lists while others
  // still get it.
  memberGossip(world, member.id).unwanted.add(findGossip(c).id)
  return ok(c)
})
