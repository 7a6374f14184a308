/*
 * Tests the offers and hints around membership: sources and wording for locked cards, offers
 * between pages of people, the advanced search, tips, banners and the questionnaire. The tables at
 * the top call functions directly, some after `startHost` has fixed the server's replies. The
 * later tests render a component or a hook and then read the screen, the log of requests, the
 * toast or the front page of the host. Where a request must not be repeated, the log is counted.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { getMemberEntryFrom } from '@/page/member/lock/getMemberEntryFrom'
import { limitTexts } from '@/page/member/lock/limitTexts'
import { MemberBenefitBanner } from '@/page/member/MemberBenefitBanner'
import { type AdvancedSearcher, advancedSearch } from '@/page/member/market/advancedSearch'
import { fetchMemberTip } from '@/page/member/market/fetchMemberTip'
import { SearchQuestionnaire } from '@/page/member/SearchQuestionnaire'
import { SearchSalesMemberBanner } from '@/page/member/SearchSalesMemberBanner'
import { onScroll, onScrollBeginDrag, useScroll } from '@/page/member/scrollState'
import { fetchDynamicMarketing } from '@/page/member/searchMarketing'
import { useUserIntention } from '@/page/member/useUserIntention'
import { VisitConsumePopupTrigger } from '@/page/member/VisitConsumePopupTrigger'

// The type matters for the contacts search: 1 has a source of its own, while 3 gets the same as 0.
// The last row comes back unchanged.
test.each([
  ['webview#/search/contacts', 0, 'search_oor_2'],
  ['webview#/search/contacts', 1, 'recruiter_social_big_search'],
  ['webview#/search/everything', 2, 'social_talent_optional'],
  ['webview#/search/contacts', 3, 'search_oor_2'],
  ['company_contacts', 1, 'search_oor_comp'],
  ['talents', 1, 'talents'],
])('the member centre knows a locked card of %s, type %i, as %s', (from, type, source) => {
  expect(getMemberEntryFrom(from, type)).toBe(source)
})

// The third and fourth rows differ only in the unlock left: with one, kind 5 may unlock at once;
// without, it is sent to an adviser. The fifth row has kind 2 in state 0, where the same button
// text leads to the member centre.
test.each([
  [9, 1, false, '升级会员', 'memberCentre'],
  [2, 1, true, '马上解锁', 'unlock'],
  [5, 1, true, '马上解锁', 'unlock'],
  [5, 1, false, '联系顾问', 'adviser'],
  [2, 0, false, '马上解锁', 'memberCentre'],
  [1, 1, false, '马上解锁', 'memberCentre'],
] as const)('kind %i in state %i, with an unlock left: %s, reads %s', (mem_id, mem_st, hasUnlock, okText, way) => {
  expect(limitTexts({ mem_id, mem_st }, hasUnlock)).toMatchObject({ okText, way })
})

/**
 * Gives the same reply to every request, with the switch for the lock on.
 */
const locks = { answer: () => ({ result: 'ok', variables: { nonmem_pagedownlock_ab: '1' } }) }

// Pages count from 0, so 1 is the second page and 5 the sixth.
test.each([
  ['the first page', 0, {}, true, []],
  ['the second page', 1, {}, true, ['insertBefore']],
  ['the second page, with people of the company', 1, { company_kp_card: { valid: 1 } }, true, []],
  ['the sixth page', 5, {}, true, ['insertAfterAndTerminate']],
  ['the sixth page, unless the lock is switched on', 5, {}, false, []],
  ['the sixth page of a member who pays', 5, { mycard: { mem_st: 1 } }, true, []],
])('%s of people has its offers', async (_page, page_no, data, isLocked, actions) => {
  startHost(isLocked ? locks : {})
  // Built anew for each row because `fetchDynamicMarketing` changes it in place: the lock turns
  // `rec_remain` from 1 to 0, which ends the list.
  const reply = { rec_remain: 1, data }
  const cards = await fetchDynamicMarketing(10, page_no, reply)
  expect(cards.map(({ action }) => action)).toEqual(actions)
  // Nobody stands below the lock.
  expect(reply.rec_remain).toBe(actions[0] === 'insertAfterAndTerminate' ? 0 : 1)
})

const filter = { degrees: '1,2' }
const address = 'https://web.kelto.example/search/uh_adsearch_index?a=1'
// The rows also fix which rule wins: the talent filter goes before recruiting, and recruiting
// before selling. A config without an address gives no target even to a sales member. The filter
// appears encoded, so '1,2' reads 1%2C2.
test.each<[string, AdvancedSearcher, string | undefined]>([
  ['the server names a page', { config: { target_url: address }, is_sale_member: true }, 'a=1&u=1001&degrees=1%2C2'],
  ['it names none', { config: {}, is_sale_member: true }, undefined],
  ['talents are filtered', { isTalentFilter: true, is_recruiter_style: true }, 'talent_filter?fr=search_0&u=1001'],
  ['somebody recruits', { is_recruiter_style: true, is_sale_member: true }, 'talent_search?fr=search&u=1001'],
  ['somebody sells', { is_sale_member: true }, 'uh_adsearch_index?fr=search&u=1001&degrees=1%2C2'],
  ['a recruiter is offered nothing', { is_potential_recruiter: 1 }, undefined],
  ['a recruiter is offered more', { is_potential_recruiter: 1, hasRecruiterOffer: true }, 'fr=recruiter_search'],
  ['somebody might sell', { isSalesProspect: true, is_default_jump: true }, 'fr=ad_search_sale'],
])('the advanced search, where %s', (_who, who, end) => {
  const target = advancedSearch(who, { u: '1001', filter })
  // Only the end of the address is compared. If a target is expected and none comes, the optional
  // chain gives undefined, which is not true, and the row fails.
  expect(end ? target?.url.endsWith(end) : target === undefined).toBe(true)
})

// The first number is the server's answer, the second the people found. At 6, the count is told
// from 11 on and cut to 999+ for 1200, while 10 gets just the greeting. At 5 even 100 people bring
// only the greeting, and a zero on either side gives no tip.
test.each([
  [6, 11, '>11<'],
  [6, 1200, '>999+<'],
  [6, 10, '尊敬的会员'],
  [5, 100, '尊敬的会员'],
  [6, 0, undefined],
  [0, 100, undefined],
])('told %i more times, with %i people found, a member reads %s', async (data, count, text) => {
  startHost({ answer: () => ({ result: 'ok', data }) })
  const tip = await fetchMemberTip(count)
  if (text) expect(tip?.text).toContain(text)
  else expect(tip).toBeUndefined()
})

test('a member is told once a day what the membership finds', async () => {
  const first = await openPage(<MemberBenefitBanner totalContacts={20} />, { account: 'paying' })
  await first.findByText('20')
  const next = await openPage(<MemberBenefitBanner totalContacts={20} />, { account: 'paying' })
  // Until the second page has asked for the card, a log without the counter request would prove
  // nothing.
  await waitFor(() => expect(next.host.log.entries.some(({ title }) => title.endsWith('mycard'))).toBe(true))
  expect(next.host.log.entries.filter(({ title }) => title.endsWith('user_switch_counter'))).toEqual([])
})

test('what a member uses the network for is asked once, and known to whoever comes later', async () => {
  const { log } = startHost({ account: 'hiring' })
  const use = () => renderHook(useUserIntention, { wrapper: inPage() })
  // Both hooks are mounted before any answer is awaited, so they have to share one request.
  const both = [use(), use()]
  for (const { result } of both) await waitFor(() => expect(result.current.isKnown).toBe(true))
  // Read without waiting: a later hook has the answer at its first render.
  expect(use().result.current).toMatchObject({ is_potential_recruiter: 1, is_sales: 0, is_extrovert: true })
  expect(log.entries.filter(({ title }) => title.endsWith('user_intention'))).toHaveLength(1)

  // A failed request also ends as known, with every trait off, so that whoever waits for `isKnown`
  // is not stuck.
  startHost({ mood: 'failing' })
  const { result } = use()
  await waitFor(() => expect(result.current.isKnown).toBe(true))
  expect(result.current).toMatchObject({ is_potential_recruiter: 0, is_sales: 0, is_extrovert: false })
})

test('what makes room for a list is back half a second after the last scroll event', () => {
  vi.useFakeTimers()
  const { result } = renderHook(useScroll)
  // The step runs inside `act`, so the state it changes is rendered before `is_show` is read.
  const shown = (step: () => void) => {
    act(step)
    return result.current.is_show
  }
  const wait = (time: number) => () => void vi.advanceTimersByTime(time)
  // A scroll hides it and 500 ms bring it back; a drag hides it again. The scroll 400 ms into that
  // drag starts the wait anew, so after another 400 ms it is still hidden, and the last 100 ms
  // complete the 500.
  expect([onScroll, wait(500), onScrollBeginDrag, wait(400), onScroll, wait(400), wait(100)].map(shown)).toEqual([
    ...[false, true, false, false, false, false],
    true,
  ])
})

test('the panel offers salespeople their own membership', async () => {
  const page = await openPage(<SearchSalesMemberBanner />, { account: 'lapsed' })
  fireEvent.click(await page.findByLabelText('开通会员'))
  await waitFor(() => expect(page.host.pages.front?.target).toContain('fr=ad_search_sale'))
})

test('the sheet about unlocks opens over the page when it is due', async () => {
  const page = await openPage(<VisitConsumePopupTrigger />, { account: 'lapsed' })
  await waitFor(() => expect(page.host.pages.front?.target).toBe('MemberSearchUnlockPop'))
  expect(page.host.pages.front?.req.query).toMatchObject({ pop_up_type: 'renew', transparent: '1' })
})

test('an answer to the questionnaire is kept when it is refused, and sent once', async () => {
  let isRefused = true
  const page = await openPage(<SearchQuestionnaire query="产品" />, {
    answer: (path, reply) =>
      path.includes('save_questionnaire') && isRefused ? { result: 'fail', error_msg: '稍后再试' } : reply,
  })
  fireEvent.click(await page.findByText('不满意'))
  fireEvent.click(await page.findByText('内容太旧'))
  fireEvent.change(page.getByLabelText('还想说些什么'), { target: { value: ' 想看新的 ' } })
  fireEvent.click(page.getByText('提交'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('稍后再试'))
  // From here on the server accepts, and the form must still hold the answer for the next tap to
  // send.
  isRefused = false
  for (const _tap of [1, 2]) fireEvent.click(page.getByText('提交'))
  await waitFor(() => expect(page.queryByText('对搜索结果满意吗？')).toBeNull())
  const sent = page.host.log.entries.filter(({ title }) => title.endsWith('save_questionnaire'))
  // One refused request and one accepted; the second of the two quick taps adds none.
  expect(sent).toHaveLength(2)
})
