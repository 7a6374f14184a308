/*
 * Answers for the community profile of an identity: its header, small card, posts, pinned post and
 * labels. Most requests first settle whose profile is meant, by the token in the request or by the
 * member who asks. Posts are then gathered by the guid of their writer, and what the owner chose
 * in memberGossip decides which appear and which stands first. An identity may have no member
 * behind it, so labels, pins and choices are looked up only when there is one.
 */
import { type Context, Hono } from 'hono'
import { gossips } from '../../world/gossip/gossips'
import { identities } from '../../world/gossip/identities'
import { labelsOf, shownLabels } from '../../world/gossip/identityLabels'
import { findIdentity, type Identity, identityOf, postWriter } from '../../world/gossip/identityOf'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { findGossip } from './findGossip'
import { gossipRecord } from './gossipRecord'

/** The page on which an identity shows itself, with the posts that its owner wants to stand there. */
export const identityProfiles = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

/** Stands for whoever has chosen no nickname. */
const nameless = '匿名用户'

/** Without a name in the request it is the member's own. */
function askedIdentity({ var: { world, member, params } }: Context<ApiEnv>): Identity {
  // An empty guid counts as absent and falls through to empid. Only when both are empty is the
  // member's own identity built, so a wrong token ends in a 404 and not in the member's own page.
  const token = params.guid || params.empid
  const found = token
    ? findIdentity(world, token)
    : identityOf(world, identities(world).get(member.id)?.nickname || nameless, member.id)
  if (!found) throw new ApiError(404, '该用户不存在')
  return found
}

/**
 * Without a member behind the identity nobody has chosen anything, so all its posts are shown.
 */
function shownPosts({ var: { world } }: Context<ApiEnv>, { guid, member }: Identity) {
  const written = gossips(world).filter(post => postWriter(world, post).guid === guid)
  if (member === undefined) return written
  const { shown, pinned } = memberGossip(world, member)
  // The comparison is -1 when the first post is the pinned one, 1 when the second is, and 0
  // otherwise. As the sort is stable, the other posts keep their order behind the pinned one.
  return written.filter(({ id }) => shown.has(id)).sort((one, other) => +(other.id === pinned) - +(one.id === pinned))
}

identityProfiles.get('/get_profile_header', c => {
  const { world, member: viewer } = c.var
  const identity = askedIdentity(c)
  const { guid, empid, name, avatar, member } = identity
  const { isReviewed = false, introduction = '' } = identities(world).get(member ?? 0) ?? {}
  const isOwn = member === viewer.id
  const posts = shownPosts(c, identity)
  // The owner without a nickname gets an empty name where others read the placeholder. Followers
  // are derived from likes and rounded for each post: 50 likes give 3, but two posts with 9 likes
  // each give 0, not 1.
  return ok(c, {
    guid,
    empid,
    is_owner: isOwn ? 1 : 0,
    follow_status: memberGossip(world, viewer.id).authors.has(guid) ? 1 : 0,
    community_info_status: {
      nickname_status: { nickname: isOwn && name === nameless ? '' : name, status: isOwn && isReviewed ? 2 : 1 },
      avatar_status: { avatar_url: avatar, status: 1 },
      introduction,
      profession_status: member === undefined ? [] : shownLabels(world, member, 'work'),
      education_status: member === undefined ? [] : shownLabels(world, member, 'edu'),
    },
    author_stats: {
      likes: posts.reduce((sum, { crowd, likers }) => sum + crowd.likes + likers.size, 0),
      follow_me: posts.reduce((sum, { crowd }) => sum + Math.round(crowd.likes / 20), 0),
    },
  })
})

identityProfiles.get('/get_user_miniprofile', c => {
  const { world, params } = c.var
  const identity = findIdentity(world, params.empid)
  if (!identity) throw new ApiError(404, '该用户不存在')
  const { name, avatar, guid, member } = identity
  // With no shown label this is undefined, and role and judge are then left undefined too.
  const [label] = member === undefined ? [] : shownLabels(world, member, 'work')
  // The small card counts every post of the identity, including those its owner does not show on
  // the profile, so its numbers can exceed those of the header.
  const written = gossips(world).filter(post => postWriter(world, post).guid === guid)
  const likes = written.reduce((sum, { crowd, likers }) => sum + crowd.likes + likers.size, 0)
  return ok(c, {
    name,
    avatar,
    role: label && label.prefix + label.profession + label.suffix,
    judge: label?.is_verified,
    stats: { gossip: written.length, discuss: written.length * 3, likes },
  })
})

identityProfiles.get('/get_user_profile_gossips', c => {
  const { world, member: viewer } = c.var
  const identity = askedIdentity(c)
  const { items, remain } = pageOf(c, shownPosts(c, identity))
  const pinned = identity.member === undefined ? undefined : memberGossip(world, identity.member).pinned
  return ok(c, {
    gossips: items.map(post => ({ ...gossipRecord(post, world, viewer), is_profile_top: post.id === pinned ? 1 : 0 })),
    remain,
  })
})

identityProfiles.post('/pin_profile_gossip', c => {
  const { world, member } = c.var
  const post = findGossip(c)
  if (post.author !== member.id) throw new ApiError(30403, '只能置顶自己的内容')
  // There is one place for a pin, so a new pin replaces the earlier one.
  memberGossip(world, member.id).pinned = post.id
  return ok(c)
})

identityProfiles.get('/disable_nickname_guide', c => ok(c))

export const identityLabels = new Hono<ApiEnv>().basePath('/open/go_tamsk/external/v2')

identityLabels.get('/get_all_profession', c => {
  const { world, member, params } = c.var
  // Only type 2 asks for education; any other value, or none, gives the work labels.
  return ok(c, {
    profession_status: labelsOf(world, member.id, params.type === '2' ? 'edu' : 'work'),
    profile_target: `vornkelto://rct?component=ContactDetail&uid=${member.id}`,
  })
})

export const littleMessage = new Hono<ApiEnv>().basePath('/open/member/little_message')

/** Who has no nickname cannot write under one. */
littleMessage.get('/show_little_message', c =>
  ok(c, { is_show: identities(c.var.world).get(c.var.member.id)?.nickname ? 1 : 0 }),
)
