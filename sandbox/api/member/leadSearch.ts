/*
 * Serves the search for leads: the first page with its suggestions, then people and companies a
 * page at a time. Both searches await searched for the matches and the words to highlight, and cut
 * the result with pageOf. People pass through leadCard, which joins the common person card to
 * claims, invitations and known facts, while companies are put together from the world's data and
 * companyRecord.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { memberships } from '../../world/memberships'
import { type Person, people } from '../../world/people'
import { claimOf, leadFacts, phoneInvitations } from '../../world/saleLeads'
import type { ApiEnv } from '../ApiEnv'
import { companyRecord } from '../company/companyRecord'
import { personCard } from '../network/personCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { searched } from '../search/searched'

/** Sales members look for people and companies to whom they might sell something. */
export const leadSearch = new Hono<ApiEnv>().basePath('/web/sdk/member/sale_search')

const wordsToTry = ['产品经理', '运营', '总监', '采购', '北京', '品牌', '工程师']

/** What is searched for the member again and again. */
const settings = [
  { id: '1', name: '华东采购负责人' },
  { id: '2', name: '新任市场总监' },
]

const more = ['detail', 'add_friend', 'chat', 'fast_contact', 'phone_invite', 'unfollow'].map(type => ({ type }))

/**
 * The order of the spreads matters. The fields here replace those of personCard, and leadFacts
 * comes last so that it can replace either. Setting type to undefined drops the card's own type
 * from the JSON.
 */
function leadCard(c: Context<ApiEnv>, person: Person) {
  const { world, member } = c.var
  const { id, city } = person
  const { is_follow, total_other_followers } = claimOf(world, member.id, id)
  // Only a membership with mem_id 10 makes the viewer an admin; somebody without a membership is a
  // plain member.
  const isAdmin = memberships(world).get(member.id)?.mem_id === 10
  return {
    ...personCard(c, person),
    type: undefined,
    loc: city,
    is_follow,
    total_other_followers: String(total_other_followers),
    other_followers: { uid2: id, total: total_other_followers, viewer: isAdmin ? 'admin' : 'member' },
    invitation_info: { uid: id, status: phoneInvitations(world).get(id) ?? 1 },
    buttons: [
      { button_config: { type: is_follow ? 'unfollow' : 'follow' } },
      { button_config: { type: 'phone_call' } },
      { button_config: { type: 'more', sub_button_config: more } },
    ],
    ...leadFacts[id],
  }
}

leadSearch.get('/contact_home', c => {
  const { world, params } = c.var
  const { query = '' } = params
  // Without a query the member gets fixed words and the saved searches; with one, only matching
  // positions and no settings.
  if (!query) return ok(c, { recommend: wordsToTry, settings })
  const positions = [...people(world).values()].map(({ position }) => position).filter(name => name.includes(query))
  // Doubles go before the cut, so up to eight different positions remain even if many people share
  // one.
  return ok(c, { recommend: [...new Set(positions)].slice(0, 8) })
})

leadSearch.get('/search_contacts', async c => {
  const { world, member, params } = c.var
  const { found, highlight_words } = await searched(c)
  // The member who asks is left out of this list, which is used only when there is no query.
  const strangers = [...people(world).values()].filter(({ id }) => id > 1100 && id !== member.id)
  // The search has already run at this point even without a query, because highlight_words is
  // needed in either case.
  const { items, remain } = pageOf(c, params.query ? found.people : strangers)
  const contacts = items.map(person => ({ data: leadCard(c, person) }))
  return ok(c, { contacts, remain, highlight_words, sid: `lead-${params.query}` })
})

leadSearch.get('/search_companies', async c => {
  const { world } = c.var
  const { found, highlight_words } = await searched(c)
  const { items, remain } = pageOf(c, found.companies)
  return ok(c, {
    companies: items.map(({ id }, index) => {
      // The empty object lets a company unknown to the world through with undefined fields instead
      // of an error.
      const { city, industry, staff } = companies(world).get(id) ?? {}
      const record = companyRecord(c, id)
      // City and stage go by the place on the page, not by the company. Index 5 gives 5 % 3 = 2,
      // so that row shows the placeholder city and the third stage, while index 3 gives 0 and
      // shows the real city and the first stage.
      return {
        ...{ id, webcid: String(id), name: record?.name, clogo: record?.clogo },
        ...{ city: index % 3 === 2 ? '所在地区' : city, domain: industry, stage: ['A轮', '', '已上市'][index % 3] },
        ...{ people: staff, job_cnt: record?.job_count },
      }
    }),
    remain,
    highlight_words,
  })
})
