/*
 * Answers two paged searches for people, one by word and one by employer. Both go through
 * findPeople, which looks the query up, lets an optional choose step replace or narrow the result,
 * applies the filters of the request and only then cuts out a page. The total therefore counts the
 * people left after narrowing. What surrounds the list depends on the query, the page and the
 * member.
 */
import { type Context, Hono } from 'hono'
import { intentions } from '../../world/intentions'
import { memberships, noMembership } from '../../world/memberships'
import { type Person, people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { pictureUrl } from '../pictures/urls'
import { ok } from '../reply'
import { narrowPeople } from './narrowPeople'
import { foundCompany, foundPerson } from './resultRecords'
import { searched } from './searched'

/** Cards among the people of a page, one for each way to place them. */
const customCards = [
  [
    { action: 'insertAfter', position: 1, type: 'text', text: '以下是你可能认识的人' },
    {
      action: 'insertBefore',
      position: 6,
      type: 'img',
      img_uri: pictureUrl(51301, 1),
      style: { height: 128 },
      target: 'https://web.kelto.example/n/platform/exposure',
    },
  ],
  [
    {
      action: 'append',
      type: 'text_big_btn',
      text: '没找到？试试人才搜索',
      target: 'vornkelto://rct?component=JobTalentSearch',
    },
  ],
  [{ action: 'appendToHeader', type: 'text', text: '推荐人脉' }],
]

/** People of a search, in each of the forms in which lists get them. */
export async function findPeople(c: Context<ApiEnv>, choose = (found: Person[], _query: string) => found) {
  const { world, member } = c.var
  const { query, found, highlight_words } = await searched(c)
  // choose sees the people found and the query, but may return others, as the employees route
  // does. The filters run after it, so they hold for whatever it returns.
  const all = narrowPeople(c, choose(found.people, query))
  const { items, remain, page } = pageOf(c, all, 10)
  // Cards appear for this one query and on full pages only: two on page 0, one each on pages 1 and
  // 2. A later page has no entry and falls back to none.
  const cards = query === '产品' && items.length === 10 ? (customCards[page] ?? []) : []
  // Undefined when the query names no company, and the company field below is then undefined too.
  const [company] = found.namedCompanies
  const intention = intentions[member.id]
  return {
    total: all.length,
    remain,
    highlight_words,
    related_query_rec: all.length > 20 ? [`${query}经理`, `${query}运营`] : [],
    data: {
      contacts: items.map(person => foundPerson(c, person)),
      custom_card: cards.map((card, index) => ({ ...card, id: `card_${page}_${index}`, is_custom: true })),
      highlight_words,
      mycard: { ...contactCard(member, world, member.id), ...(memberships(world).get(member.id) ?? noMembership) },
      search_id: `search-${member.id}`,
      req_id: `request-${page}`,
      new_search_tags: page === 0 && items.length > 0 ? ['校友', '同城', '同行'] : [],
      company: company && foundCompany(c, company),
      recruitInfo: { status: Number(intention === 'recruiter') },
      is_potential_recruiter: intention === 'recruiter',
      advanced_search: { is_recruiter_style: member.id === 1003, hasRecruiterOffer: true, is_default_jump: true },
    },
  }
}

/** Of the lists in pages. */
export const peopleSearch = new Hono<ApiEnv>().basePath('/web/n/platform/api/search')
peopleSearch.get('/contacts', async c => ok(c, await findPeople(c)))
/** Who works at a company, or in a part of it: all of them, where there is no word. */
peopleSearch.get('/employees', async c => {
  const { world, member, params } = c.var
  const { webcid, mjs = '' } = params
  // The member is left out by hand, as this list bypasses the search index, which does the same
  // for found.
  const everybody = [...people(world).values()].filter(({ id }) => id !== member.id)
  // An empty query finds nobody in the index, so everybody is taken instead. Ids are compared as
  // text because webcid is a string. Without mjs the empty default is contained in every position
  // and drops nobody.
  const choose = (found: Person[], query: string) =>
    (query ? found : everybody).filter(({ company, position }) => String(company) === webcid && position.includes(mjs))
  return ok(c, await findPeople(c, choose))
})
