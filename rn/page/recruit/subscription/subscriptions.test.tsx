/*
 * Checks the subscriptions from their texts up to whole pages run against a test host. The first
 * tests call the text functions directly; the later ones open `TalentSubscribePage` or render the
 * drop-down, tap, and look at the pages, toasts and texts that follow. Some replace single server
 * replies through `answer`, which gets the path and the usual reply and returns what the page
 * shall see.
 */
import { hostRests } from '@test/hostRests'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import {
  getBrowseRate,
  getFullName,
  getShortName,
  getViewedWidth,
  handleFormatNumber,
} from '@/page/recruit/subscription/subscriptionTexts'
import { TalentSubscribePanel } from '@/page/recruit/subscription/TalentSubscribePanel'

const account = 'recruiter'

test('a subscription is named by its title, or by what it looks for', () => {
  // The blank title is trimmed to nothing, so the name is put together from the rest, and the
  // empty `query` leaves no double slash. Only the short name folds the first three companies into
  // "BAT"; the full one keeps the list as it is.
  const companys = '百度,阿里,腾讯,青瓦软件'
  const untitled = { id: 1, title: ' ', positions: '后端', query: '', companys }
  expect([getShortName(untitled), getFullName(untitled)]).toEqual(['后端/BAT,青瓦软件', `后端/${companys}`])
  expect(getShortName({ ...untitled, title: '资深' })).toBe('资深')
})

// The border lies at 10,000: 9999 stays a plain number, and 12,345 is divided to 1.2345 and shown
// with one decimal.
test.each([
  [9999, '9999'],
  [10_000, '1.0万'],
  [12_345, '1.2万'],
])('%i is told as %s', (count, words) => expect(handleFormatNumber(count)).toBe(words))

// The last column is the width of the bar out of 120: nothing for no talents, the least width of 5
// where 1 of 1000 would give 0.12, and an exact half.
test.each([
  [0, 0, '0/0', 0],
  [1000, 1, '1/1000', 5],
  [100, 50, '50/100', 60],
])('of %i talents %i were looked at', (all_cnt, view_cnt, rate, width) => {
  expect([getBrowseRate({ all_cnt, view_cnt }), getViewedWidth({ all_cnt, view_cnt })]).toEqual([rate, width])
})

test('new moves open their own tab and are new no longer, also for the server', async () => {
  const page = await openPage('TalentSubscribePage', { account })
  await page.findByText('+3')
  // The total stands in the same block as its "+3", so this tap counts as `trend`.
  fireEvent.click(page.getByText('11'))
  await expect.poll(() => page.host.pages.front?.target).toContain('Subscribe')
  const moves = await page.openTop()
  await moves.findByText('资深前端')
  expect(moves.getByRole('tab', { name: '人才动态' }).getAttribute('aria-selected')).toBe('true')
  expect(page.queryByText('+3')).toBeNull()
})

test('without new moves all talents with moves are shown', async () => {
  const page = await openPage('TalentSubscribePage', { account })
  // This total has no new moves beside it, so the same kind of tap leads to the list of
  // recommended talents instead.
  fireEvent.click(await page.findByText('860'))
  const talents = await page.openTop()
  await talents.findByText('后端工程师/BAT,青瓦软件')
  expect(talents.getByRole('tab', { name: '推荐人才' }).getAttribute('aria-selected')).toBe('true')
})

test('the talents of a subscription are shown as the server has set it, from this page and by a link', async () => {
  // Changes two replies, the variable for the match tags and the talents found, and passes all
  // others through.
  const answer = (path: string, reply: unknown) => {
    if (path.includes('get_variables')) return { result: 'ok', variables: { jobs_talent_list_show_match_tags: 'a' } }
    if (!path.includes('talent_subscribe/talents')) return reply
    return { result: 'ok', data: { list: [{ uid: 1501, jd_match_tags: ['懂招聘', '会带人'] }], total: 1, remain: 0 } }
  }
  const page = await openPage('TalentSubscribePage', { account, answer })
  const subscription = await page.findByText('资深前端')
  // The page hands `switches` on as they are at the tap; tapping before their answer would open
  // `Subscribe` without them.
  await hostRests()
  fireEvent.click(subscription)
  await (await page.openTop()).findByText('懂招聘、会带人')
  // Opened by a link, the page gets only `tsid` and none of the parameters that a tap hands over.
  await (await openPage('Subscribe?tsid=71001', { account, answer })).findByText('懂招聘、会带人')
})

test('who has as many as allowed cannot add another one', async () => {
  const page = await openPage('TalentSubscribePage', { account: 'company' })
  fireEvent.click(await page.findByText('添加'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('订阅数已达上限')
  // Still the one page: the refusal must not open the form as well.
  expect(page.host.pages.pages).toHaveLength(1)
})

test('an edited subscription shows without a pull', async () => {
  const page = await openPage('TalentSubscribePage', { account, answer: renameLater })
  await page.findByText('资深前端')
  // Set only after the old title has been seen, so the new one can come from nothing but a second
  // request.
  isRenamed = true
  page.host.raise('action.to.webview', { action: 'edit_subscribe_success', data: {} })
  await page.findByText('前端负责人')
})

let isRenamed = false
/**
 * Works on the reply as text, so it need not know where the title sits; only the first match is
 * replaced, and the given reply stays unchanged.
 */
const renameLater = (path: string, reply: unknown) =>
  path.includes('talent_subscribe/list') && isRenamed
    ? JSON.parse(JSON.stringify(reply).replace('资深前端', '前端负责人'))
    : reply

// `opened` serves twice: as the expected number of closings, and as the sign whether the toast
// about the limit stays away.
test.each([
  [99, 1],
  [100, 0],
])('with %i subscriptions in the drop-down %i more can be added', async (count, opened) => {
  const host = startHost({ account })
  const onCloseModal = vi.fn()
  const data = Array.from({ length: count }, (_, at) => ({ id: at + 1, title: `订阅 ${at}` }))
  const view = render(<TalentSubscribePanel data={data} onCloseModal={onCloseModal} />, { wrapper: inPage() })
  fireEvent.click(view.getByText('添加订阅'))
  await hostRests()
  expect(onCloseModal).toHaveBeenCalledTimes(opened)
  await expect.poll(() => host.overlays.toast?.text).toBe(opened ? undefined : '订阅数已达上限')
})

testDamagedReplies(answer => openPage('TalentSubscribePage', { account, answer }))
