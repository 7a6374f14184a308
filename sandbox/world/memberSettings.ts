import { accounts } from './accounts'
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

interface Blocked {
  /** Whose posts a member does not see. */
  members: number[]
  /** Anonymous identities. */
  identities: { target_guid: string; name: string; position: string }[]
}

const blocked = (name: string, position = '') => ({ target_guid: veil(name).guid, name, position })

/** Of the member who is signed in. */
export const blockedPeople = worldPart(
  (): Blocked => ({
    members: [1007, 1009, 1012, 1015],
    identities: [blocked('冷萃不加冰', '互联网员工'), blocked('路过的产品狗')],
  }),
)
