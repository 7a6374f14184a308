/*
 * Recommends strangers, sorted into tabs and served in pages. A tab is a test for one person;
 * pageOfTab runs it over the strangers whom the member has not dismissed, keeps the ids found as a
 * batch and cuts the pages from that batch. Page 0 starts a new batch, and later pages continue
 * it, so people do not shift between pages while the member dismisses some. The two routes wrap
 * the same cards differently.
 */
import { type Context, Hono } from 'hono'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { newPeople } from '../../world/newPeople'
import { ownUser } from '../../world/ownUser'
import type { Person } from '../../world/people'
import { batchOf, dismissed, strangersTo, troubledPages, withoutPeers } from '../../world/recommendations'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { loginTip } from '../profile/loginTip'
import { ok, outOfOrder } from '../reply'
import { peopleOf } from './friendsOf'
import { personCard } from './personCard'
import { relationsTo } from './relationsTo'

/** People whom the member may want to know, by what they have in common. */
export const recommendations = new Hono<ApiEnv>().basePath('/web/sdk/contact')

function strangers({ var: { world, member } }: Context<ApiEnv>) {
  const known = friends(world).get(member.id) ?? new Set()
  return strangersTo(member.id, known).filter(({ id }) => !dismissed(world).has(`${member.id} ${id}`))
}

const isNew = ({ id }: Person) => newPeople.some(person => person.id === id)

/** Whether somebody belongs into the tab. */
const tabs: Record<string, (c: Context<ApiEnv>, person: Person) => boolean> = {
  recommend: () => true,
  // A part of a text is enough here, so '前同事' counts as well. The tabs for schoolmates and for the
  // same line of work need the whole word in the list.
  colleagues: (c, person) => relationsTo(c.var.world, c.var.member, person).some(text => text.includes('同事')),
  schoolmates: (c, person) => relationsTo(c.var.world, c.var.member, person).includes('校友'),
  // Nobody is found for who has not said where home is.
  hometown({ var: { world, member } }, { id }) {
    const { ht_city } = ownUser(world, member.id)
    // Without the first check two missing towns would be equal, and everybody without a town would
    // match.
    return Boolean(ht_city) && ownUser(world, id).ht_city === ht_city
  },
  // Members in `withoutPeers` find nobody here, whatever they have in common with others.
  major: (c, person) =>
    !withoutPeers.has(c.var.member.id) && relationsTo(c.var.world, c.var.member, person).includes('同行'),
  newuser: (_, person) => isNew(person),
  elite_network: ({ var: { world } }, { id, position }) =>
    memberships(world).get(id)?.mem_st === 1 || position.includes('总监'),
}

function pageOfTab(c: Context<ApiEnv>, tab: string, size: number) {
  const { world, member, params } = c.var
  const { page = '0', need_active_time, time_limit } = params
  // `delete` tells whether the entry was there, so a listed page fails once and works when asked
  // again. The key names no member: whoever asks first uses up the failure.
  if (troubledPages(world).delete(`${tab} ${page}`)) throw outOfOrder()

  // An unknown tab has no test, so it finds nobody instead of failing.
  const find = () => strangers(c).filter(person => tabs[tab]?.(c, person))
  // The batch holds ids rather than cards, so each page builds its cards from the world as it is
  // by then.
  const batch = batchOf(world, `${member.id} ${tab}`, page === '0', () => find().map(({ id }) => id))
  const { items, remain } = pageOf(c, batch, size)
  const cards = peopleOf(c, items).map(person => {
    const login_tip = need_active_time === '1' ? loginTip(c, person.id, Number(time_limit)) : undefined
    return { ...personCard(c, person), login_tip }
  })
  return { cards, more: remain > 0, recid: `rec-${tab}` }
}

/**
 * The order counts, since later pages show only the first tag left. Tags without a text drop out,
 * so a member without an employer starts with the school.
 */
const tagsOf = ({ var: { world, member } }: Context<ApiEnv>) =>
  [
    { tag_type: 'company', tag_text: employerOf(world, member) },
    { tag_type: 'school', tag_text: member.school },
    { tag_type: 'major', tag_text: member.position },
  ].filter(({ tag_text }) => tag_text)

recommendations.get('/rec_frs', c => {
  const { page = '0', count = 10 } = c.var.params
  const { cards, more, recid } = pageOfTab(c, 'recommend', Number(count))
  // `remain` is only 1 or 0 here, telling whether more follows, not how many.
  return ok(c, { contacts: cards, recid, remain: Number(more), rec_tags: tagsOf(c).slice(0, page === '0' ? 3 : 1) })
})

recommendations.get('/explore_load_more', c => {
  // A missing type becomes an empty tab name, which matches no tab and gives an empty list.
  const { type = '', count = 20 } = c.var.params
  const { cards, ...rest } = pageOfTab(c, type, Number(count))
  return ok(c, { data: { cards: cards.map(card => ({ card, cmf_count: card.cmf })), ...rest } })
})
