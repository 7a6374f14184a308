/*
 * Serves companies together with their key persons: a paged list of companies, a summary of one,
 * its people by position, and a few cards for the network tab. The routes about one company read
 * it from `cid` through `deciders`, and people leave as cards from `keyPersonCard`, which adds
 * what is locked for this member. Feedback is checked for content and then just acknowledged.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { highTalentEquity } from '../../world/highTalents'
import { isKeyPersonLocked, keyPersons } from '../../world/keyPersons'
import { memberships } from '../../world/memberships'
import type { Person } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'
import { personCard } from './personCard'

export const companyKeyPersons = new Hono<ApiEnv>().basePath('/open/member/company_kp')

function companyOf(c: Context<ApiEnv>, id: number) {
  const company = companies(c.var.world).get(id)
  return company && { cid: id, name: company.name, logo: companyUrl(id), desc: company.about }
}

function keyPersonCard(c: Context<ApiEnv>, person: Person) {
  const { world, member } = c.var
  const isLocked = isKeyPersonLocked(world, member.id, person.id)
  // Of the locked people only those with an even id are blurred, so the pages get both kinds: 1002
  // locked comes blurred, 1003 locked does not.
  const isHidden = isLocked && person.id % 2 === 0
  // Both locks of the ordinary card are taken out here, so the spread below does not carry them
  // along; `lock_info` tells the state instead.
  const { lock, origin_lock, ...card } = personCard(c, person)
  return {
    ...card,
    uid: person.id,
    mem_id: person.id,
    ...(isHidden && { blur_name: true, blur_avatar: true }),
    lock_info: { resource_lock: Number(isLocked) },
    lock_resource: { target_mem_id: 3, high_talent_equity: highTalentEquity(world, member.id) },
  }
}

/** Whoever asks for a company sees it first. */
companyKeyPersons.get('/company_list', c => {
  const wanted = Number(c.var.params.cid)
  // The wanted company compares as smaller than the others and moves to the front, and the rest
  // keep their order because sorting is stable. Without a `cid` the wanted id is NaN, which equals
  // nothing, and no company moves. The spread makes a new array, so the map keeps its own order.
  const ids = [...keyPersons(c.var.world).keys()].sort((a, b) => Number(b === wanted) - Number(a === wanted))
  const { items, remain } = pageOf(c, ids, Number(c.var.params.page_count ?? 10))
  return ok(c, { data: { list: items.map(id => companyOf(c, id)), has_more: Number(remain > 0) } })
})

const deciders = (c: Context<ApiEnv>) => keyPersons(c.var.world).get(Number(c.var.params.cid)) ?? []

companyKeyPersons.get('/company_info', c => {
  // An unknown company gives an empty list, and then the summary has no text. Otherwise half of
  // the people, rounded up, are called active: five found give 3.
  const found = deciders(c)
  const positions = [...new Set(found.map(({ position }) => position))]
  return ok(c, {
    data: {
      company: companyOf(c, Number(c.var.params.cid)),
      kp_summary: {
        total: found.length,
        text: found.length > 0 ? `近 30 天有 ${Math.ceil(found.length / 2)} 位决策人活跃` : '',
        positions: positions.map(name => ({ name, total: found.filter(({ position }) => position === name).length })),
      },
      position_list: positions,
    },
  })
})

companyKeyPersons.get('/user_cards', c => {
  const { position = '全部', page_count = 10 } = c.var.params
  const found = deciders(c).filter(person => position === '全部' || person.position === position)
  const { items, remain } = pageOf(c, found, Number(page_count))
  // Here `has_more` is the text `1` or `0`, while the list of companies answers with a boolean.
  return ok(c, { data: { cards: items.map(person => keyPersonCard(c, person)), has_more: String(Number(remain > 0)) } })
})

/** Who has or had a membership, or may hire, is shown a few in the network tab. */
companyKeyPersons.get('/network_tab_entry', c => {
  const { world, member, params } = c.var
  // What counts is that the entry has a `mem_id`, whatever its `mem_st` says. Member 1025 is let
  // in without one.
  const isMeant = Boolean(memberships(world).get(member.id)?.mem_id) || member.id === 1025
  // Takes the people of the first company in the map, or nobody if the map is empty.
  const [found = []] = keyPersons(world).values()
  const cards = isMeant ? found.slice(0, Number(params.page_count ?? 6)) : []
  return ok(c, { data: { badge: { text: '' }, cards: cards.map(person => keyPersonCard(c, person)) } })
})

companyKeyPersons.post('/feedback', c => {
  if (!c.var.params.option && !c.var.params.content) throw new ApiError(30060, '请填写反馈内容')
  return ok(c)
})
