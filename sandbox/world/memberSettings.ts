/*
 * Gives everyone among the world's people a settings object, and keeps apart from it the anonymous
 * identities that a member has blocked. Settings are laid in two layers, the usual ones first and
 * the member's exceptions over them, into a new object for each member, so changing one leaves the
 * others alone. Blocked identities are read through blockedBy and rewritten through unblock.
 */
import { accounts } from './accounts'
import type { World } from './createWorld'
import { veil } from './gossip/veil'
import { people } from './people'
import { worldPart } from './worldPart'

/** What a member has switched, and who others see in the place of the true name. */
export interface MemberSettings {
  profile_dist: number
  no_mb_search: number
  rec_co_exco: number
  mask_realname: number
  profile_nickname: string
  nickname_update_times: number
  sus_name?: string
  show_online_time: number
  hide_online_time: number
  msg_dist: number
  default_home_tab: string
  anonymous_visit: number
  openlink_status: number
}

const usual: MemberSettings = {
  profile_dist: 0,
  no_mb_search: 0,
  rec_co_exco: 1,
  mask_realname: 0,
  profile_nickname: '晚风',
  nickname_update_times: 1,
  show_online_time: 1,
  hide_online_time: 0,
  msg_dist: 0,
  default_home_tab: '701',
  anonymous_visit: 0,
  openlink_status: 1,
}

/**
 * Only what differs from the usual is named. An id that people() lacks gets no settings even if it
 * stands here, as the map is built from the keys of people().
 */
const special: Record<number, Partial<MemberSettings>> = {
  [Number(accounts.newcomer.u)]: { profile_nickname: '', nickname_update_times: 0 },
  [Number(accounts.recruiter.u)]: { profile_dist: 11, sus_name: '招聘老徐', no_mb_search: 1 },
  [Number(accounts.paying.u)]: { profile_dist: 2, rec_co_exco: 2, anonymous_visit: 1 },
  [Number(accounts.lapsed.u)]: { profile_dist: 10, mask_realname: 1, profile_nickname: '山海' },
  1005: { profile_dist: 1 },
}

/** By member. */
export const memberSettings = worldPart(
  world => new Map([...people(world).keys()].map(id => [id, { ...usual, ...special[id] }])),
)

const identity = (name: string, position = '') => ({ target_guid: veil(name).guid, name, position })

const blockedIdentities = worldPart(
  () => new Map([[Number(accounts.member.u), [identity('冷萃不加冰', '互联网员工'), identity('路过的产品狗')]]]),
)

/** The anonymous identities whose posts a member does not see. */
export const blockedBy = (world: World, member: number) => blockedIdentities(world).get(member) ?? []

/**
 * Puts a new list in the place of the old one. A member who has blocked nobody ends up with an
 * empty list.
 */
export const unblock = (world: World, member: number, guid?: string) =>
  blockedIdentities(world).set(
    member,
    blockedBy(world, member).filter(({ target_guid }) => target_guid !== guid),
  )
