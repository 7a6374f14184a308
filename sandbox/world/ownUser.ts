/*
 * Puts together one member's full record from the separate parts of the world: person, career,
 * company, profile, membership and card state. Edits are kept apart in ownChanges and laid over
 * the computed values each time ownUser runs, so the sample data stays as it was. avatarOf takes a
 * shortcut for the picture alone, with the same preference for an edit over the default.
 */
import type { UserV3 } from '@/core/member/UserV3'
import { avatarUrl } from '../api/pictures/urls'
import { accounts } from './accounts'
import { cardStates } from './cardStates'
import { careers, firstWorkMonth } from './careers'
import { companies } from './companies'
import type { World } from './createWorld'
import { customTitles } from './customTitles'
import { friends } from './friends'
import { industries, pathTo } from './industries'
import { ktidOf } from './ktid'
import { memberships, noMembership } from './memberships'
import { people } from './people'
import { profileExtras } from './profiles'
import { employerOf } from './workplace'
import { worldPart } from './worldPart'

/** What members have changed of themselves, by id. */
export const ownChanges = worldPart(() => new Map<number, Partial<UserV3>>())

/** As it is now. */
export const avatarOf = (world: World, id: number) => ownChanges(world).get(id)?.avatar ?? avatarUrl(id)

/** How far a card is filled in. */
const complete = 1
/**
 * Given to the newcomer's account until a card state or an edit brings another status.
 */
const withoutBasicInfo = 110

/** How the verification of a card stands. */
const judges: Record<number, number> = { 1001: 0, 1003: 1, 1004: 1, 1018: 2 }

/** A member's own record: what the API answers after each edit, and what the host keeps. */
export function ownUser(world: World, id: number): UserV3 {
  const person = people(world).get(id)
  // An unknown id gets a record with nothing but the id; even stored edits are not added.
  if (!person) return { id }
  const { name, gender, position, city, motto } = person
  const { work_exp = [], education = [] } = careers(world).get(id) ?? {}
  // Who has no company is looked up as 0. If nothing is found, cid is 0 and company_info
  // undefined.
  const company = companies(world).get(person.company ?? 0)
  const job = work_exp.find(({ cur }) => cur === 1)
  // A current school counts only when there is no work entry at all; a single past job rules it
  // out. A student shows school and department as company and position, and gets identity_type 4.
  const studies = work_exp.length === 0 ? education.find(({ cur }) => cur === 1) : undefined
  // The default picture for both avatar and avatar_src. An edit of avatar alone replaces the first
  // and leaves the second.
  const avatar = avatarUrl(id)
  const { ht_country_region = '', ht_province = '', ht_city = '' } = profileExtras(world).get(id) ?? {}
  // The order of the spreads at the end matters, since later ones win: membership, then card
  // state, then edits. Fields derived earlier are not worked out again: an edit of city alone
  // leaves province at the person's old city.
  return {
    id,
    ktid: ktidOf(id),
    name,
    realname: name,
    avatar,
    avatar_src: avatar,
    figure: String(id) === accounts.newcomer.u ? 0 : 1,
    gender: gender === 'male' ? 1 : 2,
    company: studies ? studies.school : employerOf(world, person),
    cid: company?.id ?? 0,
    company_info: company && { stdname: company.fullName },
    position: studies ? studies.department : position,
    exp_id: (studies ?? job)?.id,
    identity_type: studies ? 4 : job?.freelance === 1 ? 3 : 1,
    profession2: studies ? pathTo(industries, '在校学生') : job?.profession2,
    major2: job?.major2,
    province: city,
    city,
    ht_country_region,
    ht_province,
    ht_city,
    address: '',
    email: id === 1001 ? 'linwan@example.com' : '',
    mobile: '138****0000',
    birthday: '1994-5-20',
    headline: motto ?? '',
    custom_title: customTitles(world).get(id),
    motto,
    judge: judges[id] ?? 0,
    // A new member has yet to fill in the card.
    status: String(id) === accounts.newcomer.u ? withoutBasicInfo : complete,
    first_work_time: firstWorkMonth(work_exp),
    work_exp,
    education,
    dist1_count: friends(world).get(id)?.size ?? 0,
    ...(memberships(world).get(id) ?? noMembership),
    ...cardStates(world).get(id),
    ...ownChanges(world).get(id),
  }
}
