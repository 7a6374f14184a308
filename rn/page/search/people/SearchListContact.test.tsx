/*
 * Drives the contact search page through a test host and checks the requests it sends as much as
 * what it shows. A hook on the answers notes their paths, so a test can tap through tabs and panel
 * and then read the parameters of the latest search. The cases go from narrowing a search to
 * accounts that are led to the member centre, the unlock of a person and damaged replies.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { profileUnlocked } from '@/page/member/notifyProfileUnlocked'

const route = 'SearchListContact?search_type=contact&search_keyword='

/** The list for a word, and the parameters of all that it asks for, by a part of the path. */
async function openList(word: string, switches?: TestSwitches) {
  // Filled in the order in which the hook is called, so the last match is the latest search.
  const asked: string[] = []
  const answer: TestSwitches['answer'] = (path, reply) => {
    asked.push(path)
    return reply
  }
  // `answer` stands after the spread, so one among `switches` would be replaced by the noting one.
  const page = await openPage(route + word, { ...switches, answer })
  // Reads the query string of each noted path: "search/contacts?w=x&page=0" gives { w: 'x', page:
  // '0' }. Values come out as texts, so tests compare with '1120' and not 1120.
  const requestsTo = (path: string) =>
    asked
      .filter(each => each.includes(path))
      .map(each => Object.fromEntries(new URLSearchParams(each.slice(each.indexOf('?')))))
  return { page, requestsTo, lastSearch: () => requestsTo('search/contacts').at(-1) }
}

/**
 * A word can stand on a tab and in a popup at once; the later one in the tree is taken.
 */
const last = (views: HTMLElement[]) => views.at(-1) as HTMLElement

/** Opens a filter, taps on options in it, and on its button. */
async function choose(page: OpenedPage, filter: string, options: string[], button?: string) {
  passTime(1000)
  fireEvent.click(page.getAllByText(filter)[0] as HTMLElement)
  for (const option of options) fireEvent.click(last(await page.findAllByText(option)))
  passTime(1000)
  if (button) fireEvent.click(last(page.getAllByText(button)))
}

test('tabs and panel of a member narrow the same search; another word begins without them', async () => {
  const { page, lastSearch } = await openList('产品', { account: 'paying' })
  await page.findByText('季云舒')
  await choose(page, '地区', ['广东', '深圳'])
  await waitFor(() => expect(lastSearch()).toMatchObject({ locals: '广东-深圳' }))
  await choose(page, '公司', ['阿里', '腾讯'], '确定')
  // The popup's two picks are joined by a comma in the filter and reach the server with a bar.
  await waitFor(() => expect(lastSearch()).toMatchObject({ cps: '阿里|腾讯' }))
  page.getByText('公司·2')

  await choose(page, '筛选', ['本科', '硕士'], '确定')
  await waitFor(() => expect(lastSearch()).toMatchObject({ locals: '广东-深圳', cps: '阿里|腾讯', degrees: '1|2' }))
  // The reset also empties the companies chosen under their tab, since tab and panel share that
  // field. The place is no field of the panel and stays.
  await choose(page, '筛选·1', ['重置'], '确定')
  await waitFor(() => expect(lastSearch()).not.toHaveProperty('cps'))
  expect(lastSearch()).toMatchObject({ w: '产品', locals: '广东-深圳' })

  page.host.raise('search_callback', { keyword: '运营', react_id: page.react_id })
  await waitFor(() => expect(lastSearch()).toMatchObject({ w: '运营' }))
  expect(lastSearch()).not.toHaveProperty('locals')
})

test.each([
  ['member', 'fr=search_oor_2_hybrid'],
  ['hiring', 'fr=social_talent_optional'],
  ['lapsed', 'fr=ad_search_sale&page_name=search_list_contact&target_mem_id=8'],
] as const)(
  'the panel leads the account "%s" to the member centre, and keeps what was chosen',
  async (account, source) => {
    const { page, requestsTo } = await openList('产品', { account })
    await page.findByText('季云舒')
    await choose(page, '筛选', ['硕士'], '确定')
    await waitFor(() => expect(page.host.pages.front?.target).toContain(`uh_memlist?tpl=show&${source}`))
    // Only the first search went out: a refused choice does not touch the filter.
    expect(requestsTo('search/contacts')).toHaveLength(1)

    // Without options and button this just opens the panel again, to see that 硕士 still stands
    // there.
    await choose(page, '筛选', [])
    await page.findByRole('checkbox', { name: '硕士', checked: true })
  },
)

test('who is out of reach learns who has looked; an unlock opens him here and wherever else he is shown', async () => {
  const told: unknown[] = []
  const { page, requestsTo } = await openList('支付')
  const locked = await page.findByText('解锁')
  profileUnlocked.hear(unlocked => told.push(unlocked))
  fireEvent.click(locked)
  await page.findByText('好友')
  expect(page.queryByText('解锁')).toBeNull()
  // Shown first, then tapped while out of reach: the two values of `VisitSource`, as texts.
  expect(requestsTo('search_add_visit_list').map(({ uid2, src_type }) => [uid2, src_type])).toEqual([
    ['1120', '132'],
    ['1120', '131'],
  ])
  expect(told).toEqual([{ id: 1120, source: 'search_list_contact', trackable_token: expect.any(String) }])
})

testDamagedReplies('search/contacts', answer => openPage(`${route}产品`, { answer }))
