/*
 * Turns a partly typed text into at most ten suggestions. A table holds one function for each type
 * of search; a known ptype runs its own, and any other runs all four and takes up to four from
 * each. The lists are joined with two fixed entries for one particular word, then freed of repeats
 * and cut. The fixed entries come last, so they show only where room is left.
 */
import { uniqBy } from 'es-toolkit'
import { screenRoute } from '@/core/navigation/screenRoute'
import { highlight } from '@/core/util/highlight'
import type { Suggestion } from '@/page/search/request/homeRecords'
import { companies } from '../../world/companies'
import type { World } from '../../world/createWorld'
import { jobMarket } from '../../world/jobMarket'
import { people } from '../../world/people'
import { topics } from '../../world/topics'
import { avatarUrl, companyUrl } from '../pictures/urls'

const most = 10

/** What a typed text may mean, by what is searched for. A company has a page of its own, and needs no search. */
export function suggestionsFor(world: World, ptype: string, query: string): Suggestion[] {
  const typed = query.trim().toLowerCase()
  // Without this an empty text would match everything, since every text contains it.
  if (!typed) return []
  const has = (text = '') => text.toLowerCase().includes(typed)
  // fields is spread last, so a caller can replace the type 'text' and add a tag or a link.
  const word = (text: string, fields: Suggestion = {}): Suggestion => ({
    text,
    showText: highlight(text, [typed]),
    type: 'text',
    ...fields,
  })

  const found = {
    // Up to three people by name, then the matching positions. A position that several people hold
    // appears several times here and is reduced to one below.
    contact: () => [
      ...[...people(world).values()]
        .filter(({ name }) => has(name))
        .slice(0, 3)
        .map(({ id, name, position }) =>
          word(name, { id, type: 'contact', tag: '人脉', description: position, avatar: avatarUrl(id) }),
        ),
      ...[...people(world).values()].filter(({ position }) => has(position)).map(({ position }) => word(position)),
    ],
    company_account: () =>
      [...companies(world).values()]
        .filter(({ name, fullName }) => has(name) || has(fullName))
        .map(({ id, name, industry }) =>
          word(name, {
            ...{ id, type: 'company', tag: '公司', description: industry, avatar: companyUrl(id) },
            deeplink: screenRoute('CompanyRedirectSwitch', { webcid: id, fr: 'search_sug' }),
          }),
        ),
    job: () => jobMarket(world).flatMap(({ title }) => (has(title) ? word(title) : [])),
    community: () => topics(world).flatMap(({ name }) => (has(name) ? word(name, { type: 'topic', tag: '话题' }) : [])),
  }
  // has asks whether the typed text is part of 产品, so 产 and 产品 qualify, but 产品经理 does not.
  const special = has('产品') || typed === '产品' ? [tagged(), withoutText()] : []
  const lists =
    ptype in found ? [found[ptype as keyof typeof found]()] : Object.values(found).map(find => find().slice(0, 4))
  // Companies of the same name stay apart, because the deeplink in the key carries their id. When
  // all types are asked, give four each and nothing repeats, the cut leaves four from contact,
  // four companies and two jobs.
  return uniqBy([...lists.flat(), ...special], ({ type, text, deeplink }) => `${type} ${text} ${deeplink}`).slice(
    0,
    most,
  )
}

/**
 * It has a text, so the small suggestion route keeps it, and there the text also replaces this id.
 */
const tagged = (): Suggestion => ({
  ...{ id: 'people-of-products', type: 'text', text: '产品经理人脉', showText: '产品经理人脉' },
  ...{ tag: '人脉专场', new_join_cnt: 3 },
})

/** It leads somewhere, and is no word to search for. */
const withoutText = (): Suggestion => ({
  ...{ id: 'hot-list', type: 'link', showText: '看看今天的热榜', deeplink: screenRoute('HotPostsListV7') },
})
