/*
 * Runs the vote on whether an anonymous post in a company circle is deleted. A colleague starts
 * it, colleagues cast one vote each, and the company's account may double one side or end the vote
 * with a veto. The referendum is kept under the post's id, and its status is also written on the
 * post. The handlers for voting, doubling and vetoing first go through findOpen, change the
 * referendum in place and answer with the fresh state from referendumOf.
 */
import { type Context, Hono } from 'hono'
import type { World } from '../../world/createWorld'
import type { AnonymousPost } from '../../world/gossip/gossips'
import { identities } from '../../world/gossip/identities'
import { identityOf } from '../../world/gossip/identityOf'
import { companyAccounts, type Referendum, referendums } from '../../world/gossip/referendums'
import type { Person } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { findGossip } from './findGossip'

/** Votes on whether the post of a circle is deleted. */
export const referendumVotes = new Hono<ApiEnv>().basePath('/open/gossip/v3')
export const referendumStart = new Hono<ApiEnv>().basePath('/open/host')

const open = 1
const vetoed = 6

/**
 * The check for undefined matters: a circle without a company and a member without one would
 * otherwise count as colleagues.
 */
const isColleague = ({ circle }: AnonymousPost, { company }: Person) =>
  circle?.company !== undefined && circle.company === company

/** Why the member cannot call for a vote, if so. */
function refusalOf(world: World, post: AnonymousPost, member: Person) {
  if (!isColleague(post, member)) return '仅在职同事可以发起公投'
  if (post.author === member.id) return '不能对自己的帖子发起公投'
  return referendums(world).has(post.id) ? '该帖已经发起过公投' : undefined
}

/**
 * A post outside any company circle looks up company 0 instead of failing.
 */
const speaksForCompany = ({ circle }: AnonymousPost, { id }: Person) => companyAccounts.get(circle?.company ?? 0) === id

/** The time in Shanghai. */
const timeText = (at: number) => new Date(at + 8 * 60 * 60_000).toISOString().slice(0, 16).replace('T', ' ')

/**
 * Option ids are the referendum's id times ten plus the side, 0 for deleting and 1 for keeping:
 * 71001 gives 710010 and 710011. Votes are the crowd's plus the members', doubled afterwards, so 3
 * and 1 on the doubled side show as 8.
 */
const optionsOf = ({ id, crowd, voters, doubled }: Referendum) =>
  crowd.map((votes, side) => ({
    id: id * 10 + side,
    vote_id: id * 10,
    vote_count: (votes + [...voters.values()].filter(chosen => chosen === side).length) * (doubled === side ? 2 : 1),
    vote_submit_text:
      side === 0 ? '确认赞成删除这条帖子吗？投票后不能更改。' : '确认反对删除这条帖子吗？投票后不能更改。',
    is_privilage_vote: doubled === side ? 1 : 0,
  }))

/**
 * Handlers that already hold the post pass it in; otherwise it is looked up from the request.
 */
function referendumOf(c: Context<ApiEnv>, post = findGossip(c)) {
  const { world, member } = c.var
  const refusal = refusalOf(world, post, member)
  const rights = {
    can_create_gossip_delete_vote: refusal ? 0 : 1,
    can_not_create_gossip_delete_vote_text: refusal ?? '',
  }
  const held = referendums(world).get(post.id)
  // Status 0 stands for no vote so far, and only in this answer can the right to start one be
  // granted: once a referendum exists, refusalOf always has a reason.
  if (!held) return ok(c, { delete_gossip_vote: { status: 0, ...rights }, status: 0 })

  const { id, name, starter, reason, until, status, voters, doubled } = held
  // Both the veto and the doubling need an open vote and the company's account, and the doubling
  // also that it has not been used.
  const mayDecide = status === open && speaksForCompany(post, member)
  const delete_gossip_vote = {
    ...rights,
    gossip_del_vote_id: id,
    status,
    vote_id: id * 10,
    vote_info: {
      vote_options: optionsOf(held),
      ...(voters.has(member.id) && { user_vote_info: { option_id: id * 10 + (voters.get(member.id) ?? 0) } }),
    },
    one_vote_against: mayDecide ? 1 : 0,
    one_vote_against_text: '一票否决后公投立即结束，帖子将被保留。确认否决吗？',
    can_privilege_option: mayDecide && doubled === undefined ? 1 : 0,
    privilege_submit_text: '每次公投只能使用一次“票数加倍权”。确认使用吗？',
    is_privilege_user: speaksForCompany(post, member) ? 1 : 0,
    author_nick_name: name,
    author_avatar: identityOf(world, name, starter).avatar,
    dead_line_time: timeText(until),
    text: reason,
  }
  return ok(c, { delete_gossip_vote, status })
}

referendumVotes.get('/get_delete_vote', c => referendumOf(c))

function findOpen(c: Context<ApiEnv>) {
  const post = findGossip(c)
  const held = referendums(c.var.world).get(post.id)
  // A post that never had a referendum gets the same answer as one whose vote has ended.
  if (held?.status !== open) throw new ApiError(30404, '公投已结束')
  return { post, held }
}

/**
 * Reads the side back from the last digit that optionsOf put there: 710010 is 0, and whatever does
 * not end in 0 is 1.
 */
const sideOf = ({ var: { params } }: Context<ApiEnv>) => (Number(params.option_id) % 10 === 0 ? 0 : 1)

referendumVotes.post('/cast_delete_vote', c => {
  const { member } = c.var
  const { post, held } = findOpen(c)
  if (!isColleague(post, member)) throw new ApiError(30403, '仅在职同事可以投票')
  // A vote is final, so a second one is refused before the map could overwrite the first.
  if (held.voters.has(member.id)) throw new ApiError(30405, '你已经投过票了')
  held.voters.set(member.id, sideOf(c))
  return referendumOf(c, post)
})

/**
 * Whether the vote is open is checked first, so after its end the company account too hears that
 * it is over.
 */
function findOwn(c: Context<ApiEnv>) {
  const found = findOpen(c)
  if (!speaksForCompany(found.post, c.var.member)) throw new ApiError(30403, '仅企业账号可以使用')
  return found
}

referendumVotes.post('/double_delete_vote', c => {
  const { post, held } = findOwn(c)
  // Compared with undefined because side 0 is a valid choice and would pass for unused in a plain
  // truth test.
  if (held.doubled !== undefined) throw new ApiError(30405, '“票数加倍权”已经用过了')
  held.doubled = sideOf(c)
  return referendumOf(c, post)
})

referendumVotes.post('/veto_delete_vote', c => {
  const { post, held } = findOwn(c)
  held.status = vetoed
  // The post carries its own copy of the status, so the two must change together, here as at the
  // start.
  post.state.delete_gossip_vote_status = vetoed
  return referendumOf(c, post)
})

/** The host's editor has asked for the reason. */
referendumStart.post('/begin_referendum', c => {
  const { world, member, params } = c.var
  const post = findGossip(c)
  const refusal = refusalOf(world, post, member)
  if (refusal) throw new ApiError(30403, refusal)
  // The refusal above also covers a post that had a vote before, so this never replaces an earlier
  // referendum. It takes the post's id, starts both sides at zero and runs for three days.
  referendums(world).set(post.id, {
    id: post.id,
    name: identities(world).get(member.id)?.nickname || '匿名同事',
    starter: member.id,
    reason: params.text ?? '',
    until: Date.now() + 3 * 24 * 60 * 60_000,
    status: open,
    crowd: [0, 0],
    voters: new Map(),
  })
  post.state.delete_gossip_vote_status = open
  return ok(c)
})
