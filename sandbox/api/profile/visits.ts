/*
 * Lists visits in pages and lets a member spend unlocks on visitors whose cards are locked. The
 * list and the unlocking share the set of unlocked pairs, keyed by the member first and the
 * visitor second, so a consumed unlock opens the card at the next listing. The first page also
 * carries what surrounds the list: counts, settings and the unlocks left.
 */
import dayjs from 'dayjs'
import { type Context, Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { VisitHistoryReply } from '@/page/profile/visit/VisitRecord'
import { writtenTo } from '../../world/acquaintances'
import { friendRequests } from '../../world/friendRequests'
import { memberSettings } from '../../world/memberSettings'
import { memberships, noMembership } from '../../world/memberships'
import { mineCounts } from '../../world/mineCounts'
import { people } from '../../world/people'
import { unlockedVisitors, visitorUnlocks, visitsOf } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { distance, viewedPerson } from './basic'

export const visitHistory = new Hono<ApiEnv>().basePath('/web/sdk/profile/visit_history')

/** The latest in words, the others as a date. */
function timeText(hours: number, now: number) {
  // Under an hour counts as just now, 5.7 hours are cut to 5, and from 24 hours on the full date
  // is written, counted back from the given moment.
  if (hours < 1) return '刚刚'
  return hours < 24 ? `${Math.floor(hours)}小时前` : dayjs(now).subtract(hours, 'hour').format('YYYY-MM-DD HH:mm:ss')
}

const isOnline = (person: number) => person % 5 === 0

/** What the page says around the visitors. */
function blocks(c: Context<ApiEnv>): VisitHistoryReply {
  const { world, member } = c.var
  const { visitor = 0, fresh } = mineCounts(world).get(member.id) ?? {}
  // A missing or negative number of new visitors becomes 0, which also leaves out the tip about
  // this week.
  const isNew = Math.max(0, fresh?.visitor ?? 0)
  // The names of the count fields are made from the type, such as who_visit_me_count and
  // who_visit_me_new_count. The smaller cards are shares of the total, rounded up: 50 visitors
  // give 6 repeated and 13 from the same trade.
  const kind = (type: string, title: string, count: number, increase: number) => ({
    type,
    title,
    [`${type}_count`]: count,
    [`${type}_new_count`]: increase,
  })
  return {
    mycard: { ...contactCard(member, world, member.id), ...(memberships(world).get(member.id) ?? noMembership) },
    my_invisible: { anonymous_visit: memberSettings(world).get(member.id)?.anonymous_visit },
    get_visitor_count: { total: visitor, online: 8 },
    visitor_unlock_info: visitorUnlocks(world).get(member.id),
    visit_history_tip: isNew ? `本周新增 ${isNew} 位访客` : undefined,
    exposure_entry_bar: {
      text: '完善职业标签，让更多同行看到你',
      button_text: '去完善',
      target: screenRoute('ProfessionPickerPage'),
    },
    sum_cards: [
      kind('who_visit_me', '主页访客', visitor, isNew),
      kind('repeated_visits', '反复看我', Math.ceil(visitor / 9), 0),
      kind('colleague_visits', '同行访客', Math.ceil(visitor / 4), Math.min(isNew, 2)),
    ],
  }
}

visitHistory.get('/', c => {
  const { world, member, params } = c.var
  const isToMember = params.type === '1'
  const visits = visitsOf(world, member.id, params.type === '2')
  // Filtering comes before paging, so that pages and the remainder refer to the visitors online.
  const listed = params.from === 'online_visitor' ? visits.filter(({ person }) => isOnline(person)) : visits
  const { items, remain, page } = pageOf(c, listed)
  const hasMembership = memberships(world).get(member.id)?.mem_st === 1
  const asked = (one: number, other: number) => friendRequests(world).has(`${one} ${other}`)

  const docs = items.flatMap(({ id, person, ago }) => {
    const card = people(world).get(person)
    // One of three things opens a card: a membership, a person id divisible by 3, or an unlock
    // paid for earlier. Without the other two, visitor 9 is open and visitor 10 is not. The lock
    // below applies to type 1 only.
    const isOpen = hasMembership || person % 3 === 0 || unlockedVisitors(world).has(`${member.id} ${person}`)
    return card
      ? {
          id,
          card: { ...contactCard(card, world, member.id), dist: distance(c, person) },
          lock: Number(isToMember && !isOpen),
          is_online: isOnline(person),
          is_chat_before: Number(writtenTo(world).has(`${member.id} ${person}`)),
          frMeWantHe: asked(member.id, person),
          frHeWantMe: asked(person, member.id),
          visit_time: timeText(ago, world.start),
        }
      : []
  })
  // Visits of people who are not found are dropped after paging, so a page can be shorter than its
  // size while more is still right.
  return ok(c, { docs, more: Number(remain > 0), ...(page === 0 ? blocks(c) : {}) })
})

export const searchUnlock = new Hono<ApiEnv>().basePath('/open/member/search_unlock')

searchUnlock.get('/consume', c => {
  const { world, member, params } = c.var
  const { id } = viewedPerson(c, params.uid2)
  const unlocks = visitorUnlocks(world).get(member.id)
  // The member comes first, as in the lookup of the visit list; the other order would never open a
  // card there.
  const pair = `${member.id} ${id}`
  // Whoever is open already costs nothing: an answer may have been lost on its way.
  if (!unlocks || (unlocks.equity_left === 0 && !unlockedVisitors(world).has(pair))) {
    return ok(c, { succ: 0, equity_left: 0 })
  }
  // The charge depends on the pair being absent, so it has to come before the add. With 1 left,
  // the first call brings it to 0, and a repeat for the same visitor still succeeds at 0.
  if (!unlockedVisitors(world).has(pair)) unlocks.equity_left--
  unlockedVisitors(world).add(pair)
  return ok(c, { succ: 1, equity_left: unlocks.equity_left, trackable_token: `track-${id}` })
})
