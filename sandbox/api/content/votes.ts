/*
 * Takes a member's vote or withdraws it, and answers with the poll as it stands afterwards. Both
 * paths go through `findPoll`, so a closed poll can neither gain nor lose a vote. The votes live
 * in the poll's `voters` map, one entry per member.
 */
import { type Context, Hono } from 'hono'
import { polls } from '../../world/posts/polls'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findPost } from './findPost'
import { voteBlock } from './voteBlock'

export const votes = new Hono<ApiEnv>().basePath('/open/feed')

function findPoll(c: Context<ApiEnv>) {
  const { world, params } = c.var
  const poll = polls(world).get(findPost(world, params.fid).id)
  if (!poll || poll.closed) throw new ApiError(30404, '投票已结束')
  return poll
}

votes.post('/v6/content_vote', c => {
  const { member, params } = c.var
  const poll = findPoll(c)
  const chosen = (params.option_ids ?? '').split(',').map(Number)
  // Filtering the options rather than the input drops unknown ids and repeats: `2,2,9` with
  // options 1 to 3 leaves only 2.
  const known = poll.options.filter(({ id }) => chosen.includes(id)).map(({ id }) => id)
  if (poll.voters.has(member.id)) throw new ApiError(30405, '你已经投过票了')
  // An `upper_limit` of 0 sets no limit.
  if (known.length === 0 || (poll.upper_limit > 0 && known.length > poll.upper_limit))
    throw new ApiError(30406, '请重新选择')
  poll.voters.set(member.id, known)
  return ok(c, voteBlock(poll, member.id))
})

votes.post('/v6/cancel_content_vote', c => {
  const poll = findPoll(c)
  poll.voters.delete(c.var.member.id)
  return ok(c, voteBlock(poll, c.var.member.id))
})
