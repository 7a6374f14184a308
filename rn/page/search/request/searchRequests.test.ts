/*
 * Follows a search from the request it makes to the rows made of the reply. The first test has
 * requests described instead of sent, with the host's log as proof. Later ones hand replies to
 * `processApiListByPtype` and look at which rows remain, what is put among them and which words
 * are marked. One of them lets a job search reach the host that `startHost` sets up, so that
 * fetching and processing are tried together.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { searchHome } from '@/page/search/request/homeRecords'
import { setMatchParams } from '@/page/search/request/matchParams'
import { processApiListByPtype } from '@/page/search/request/processResults'
import { fetchByPtype, getReqParamsByPtype } from '@/page/search/request/requestsByPtype'
import type { ResultType } from '@/page/search/request/searchRecords'
import { describeRequest, FRM_BUNDLE_MAP } from '@/page/search/request/searchRequest'

const queryOf = (url = '') => fromQuery(url.split('?')[1] ?? '')

test('a request describes itself without being sent', async () => {
  const { log } = startHost()
  // Has to come before the request: the parameters kept for the word "x" join its query, which is
  // why `etopic` is expected below.
  setMatchParams('x', { etopic: 7 })
  const topics = await getReqParamsByPtype('global_topic', { query: 'x', page: 2 })
  expect(topics).toMatchObject({ frm: 'detail_global_topic', rn_frm: 'detail_global_topic' })
  expect(topics?.url).toMatch(/^https:\/\/open\.[^?]+\/search_front\/topic_search\?/)
  // Everything read back from a query is text. Page 2 with 10 rows a page starts at 2 * 10, so `o`
  // is "20".
  expect(queryOf(topics?.url)).toEqual({
    ...{ frm: 'detail_global_topic', w: 'x', o: '20', lim: '10' },
    ...{ query: 'x', page: '2', just_url: 'true', ptype: 'global_topic', etopic: '7' },
  })

  // Options change names on the way out: `sortby` leaves as `new_sortby`, and "login_time|3" is
  // split at the bar into a field and its value. The caller's own `frm` gives way to that of the
  // type.
  const people = await getReqParamsByPtype('contact', {
    ...{ query: 'x', sid: 's', sortby: 'active', is_rn_comp: true, activity: 'login_time|3', frm: 'other' },
  })
  const asked = {
    search_id: 's',
    new_sortby: 'active',
    login_time: '3',
    frm: 'webview#/search/contacts_all',
    is_rn: true,
  }
  expect(people?.params).toMatchObject(asked)
  expect(people?.params).not.toHaveProperty('sortby')

  // Without `frm` the source is taken from `rn_frm`, which then finds its bundle in the map.
  const home = { host: 'https://h/', path: 'p', params: { rn_frm: 'search_home_contact', just_url: true } }
  expect(describeRequest(home)).toMatchObject({ ...FRM_BUNDLE_MAP.search_home_contact, frm: 'search_home_contact' })
  // A source that the map does not have adds no bundle, yet is still named in `frm`.
  expect(describeRequest({ ...home, params: { fr: 'unknown' } })).toEqual({
    ...{ frm: 'unknown', params: { fr: 'unknown' }, url: 'https://h/p?fr=unknown' },
  })
  // Describing does not throw for a type it cannot serve: an empty one gives an empty object, an
  // unknown one gives undefined. Fetching rejects in both cases, as the lines below expect.
  expect([await getReqParamsByPtype(''), await getReqParamsByPtype('course')]).toEqual([{}, undefined])
  expect(await fetchByPtype('rt', { query: 'x', just_url: true })).toMatchObject({ frm: 'detail_realtime' })
  await expect(fetchByPtype('' as ResultType)).rejects.toThrow('no ptype')
  await expect(fetchByPtype('course' as ResultType)).rejects.toThrow('ptype not exits')
  // Stands last so that it covers each call above, the one through `fetchByPtype` with `just_url`
  // included.
  expect(log.entries.filter(({ kind }) => kind === 'request')).toEqual([])
})

const items = (count: number, first = 1) => Array.from({ length: count }, (_, place) => ({ id: first + place }))
const typesOf = (feeds: readonly { comp_card_type: string }[] = []) => feeds.map(({ comp_card_type }) => comp_card_type)

// The last column is the index of the "score" row, -1 for none. It follows the last of 4 rows, but
// comes after the tenth of 20. A later page, an empty one and one with nothing but a header have
// none.
test.each([
  ['gossip', { data: items(4) }, true, 4],
  ['gossip', { data: items(20) }, true, 10],
  ['gossip', { data: items(20) }, false, -1],
  ['gossip', { data: [] }, true, -1],
  ['job', { data: items(3) }, true, 3],
  ['contact', { data: { contacts: items(2) } }, true, 2],
  ['contact', { data: { contacts: [{ id: 1, type: 'recomment_contact_header' }] } }, true, -1],
] as const)('the question how content one is: %s %j, first page %s', (type, reply, isFirst, place) => {
  expect(typesOf(processApiListByPtype(type, reply, [], isFirst)?.feeds).indexOf('score')).toBe(place)
})

test('no row comes twice, neither in a page nor after it was shown', () => {
  const idsOf = (ids: (number | undefined)[], shown: object[] = []) =>
    processApiListByPtype('job', { data: ids.map(id => ({ id })) }, shown)?.feeds.map(item => 'id' in item && item.id)
  expect(idsOf([5, 5, 6])).toEqual([5, 6])
  // Ids are compared as text, so 2 counts as shown because of "2" inside `data`. The second 3 is a
  // repeat and the row without an id is dropped, which leaves 3.
  expect(idsOf([2, 3, 3, undefined], [{ id: 1 }, { data: { id: '2' } }])).toEqual([3])
})

test('words are marked beside a post, and in what members call themselves nothing else becomes markup', () => {
  const post = { id: 1, style1: { title: '产品周会', text: '谁的产品 <dref t=5 v=x>产品</dref>' } }
  const found = processApiListByPtype('feed', { feeds: [post], highlight_words: ['产品'] })
  expect(found?.feeds).toMatchObject([post])
  expect(found?.marked.get('产品周会')).toBe('<dref t=0 cs=#ff001f>产品</dref>周会')
  // A post keeps the tag it came with, and the word inside that tag is not marked a second time.
  expect(found?.marked.get(post.style1.text)).toContain('的<dref t=0 cs=#ff001f>产品</dref> <dref t=5 v=x>产品</dref>')

  // Here the tag is typed into a member's position: its link must vanish and only the mark of the
  // found word remain.
  const job = { id: 1, position: '<dref t=5 v=https://bad.example>产品</dref>经理' }
  const company = { id: 9, is_company_item: 1, name: '产品社' }
  const jobs = processApiListByPtype('job', {
    data: [company, job],
    highlight_words: ['产品'],
    is_company: 1,
    remain: 3,
  })
  expect(jobs).toMatchObject({
    ...{ firstItem: company, hasFirstItem: true, remain: true },
    feeds: [{ render_position: '<dref t=0 cs=#ff001f>产品</dref>经理' }],
  })
})

test('a title among jobs stays one, above those that follow it', async () => {
  // The title has an id like any row, and the jobs around it are 1, 2 and 3, 4, so nothing is
  // dropped as a repeat.
  const title = { id: 9, type: 'recomment_job_header', text: '相近职位' }
  startHost({ answer: () => ({ result: 'ok', data: [...items(2), title, ...items(2, 3)] }) })
  const { feeds } = processApiListByPtype('job', await fetchByPtype('job', { query: '产品' })) ?? {}
  expect(typesOf(feeds)).toEqual(['job', 'job', 'recomment_job_header', 'job', 'job'])
})

test('an ad on the home of a search has its words as words', () => {
  // `desc` is an object where text is expected and is left out, while the number 7 becomes "7".
  const ad = { type: 'ad', data: { desc: { text: '在招' }, icon: 7, landing_url: 'vornkelto://home' } }
  expect(searchHome({ data: [ad] })?.data?.ad).toEqual({ icon: '7', landing_url: 'vornkelto://home' })
})
