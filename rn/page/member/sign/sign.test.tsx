/*
 * Drives the daily sign-in from two ends: the first three tests click the button on the rendered
 * member card, and the last two call the day and storage helpers with no page at all. The `answer`
 * option swaps single replies by their path, so a test can lose the notice alone or the card as
 * well. The last two tests start a host themselves before they touch the storage.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { MeMemberCard } from '@/page/member/MeMemberCard'
import { countVisit, isDoneToday, markDone } from '@/page/member/sign/signDays'
import {
  DAILY_SIGN_IN_KEY,
  DAILY_VISIT_COUNT_KEY,
  fetchNotifyText,
  fetchSignInfo,
  getDailyStorage,
  setDailyStorage,
} from '@/page/member/sign/signInfo'

// The second click comes while the first is still being sent, and the single log entry shows that
// it asked for nothing more.
test('signing in counts once, says so for a moment, and is known when the card comes again', async () => {
  const page = await openPage(<MeMemberCard />, { account: 'recruiter' })
  const button = await page.findByText('签到')
  fireEvent.click(button)
  fireEvent.click(button)
  await page.findByText('今日已签到 · 影响力 4210')
  await page.findByText('签到成功，影响力+0.2')
  expect(page.host.log.entries.filter(({ title }) => title.includes('rank-sign-tip'))).toHaveLength(1)
  expect((await fetchSignInfo()).rank_info?.signed_today).toBe(true)
  expect(await isDoneToday(DAILY_SIGN_IN_KEY, '1003')).toBe(true)
})

/**
 * With this as the answer, `fetchNotifyText` ends at its usual text.
 */
const lost = { result: 'error', error_msg: '网络错误' }

// Only the notice is lost here. `reload` still confirms the day, so the hook goes on and shows the
// fallback text.
test('a lost answer is no failure once the card knows of the day', async () => {
  const page = await openPage(<MeMemberCard />, {
    answer: (path, reply) => (path.includes('rank-sign-tip') ? lost : reply),
  })
  fireEvent.click(await page.findByText('签到'))
  await page.findByText('影响力+0.1')
  expect(page.getByText(/^今日已签到/)).toBeTruthy()
})

// The notice's own path contains '/member/' too, which is why the last line gets the fallback.
test('a day that the server does not know of is no success', async () => {
  const page = await openPage(<MeMemberCard />, {
    answer: (path, reply) => (path.includes('/member/') ? lost : reply),
  })
  fireEvent.click(await page.findByText('签到'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('签到失败，请稍后再试'))
  expect(page.getByText('签到')).toBeTruthy()
  expect(await fetchNotifyText()).toBe('影响力+0.1')
})

// The calls are awaited one by one because each reads the whole record before writing it back.
test('each member of a phone has days of his own', async () => {
  startHost()
  await countVisit('1001')
  await countVisit('1001')
  await countVisit('1002')
  expect(await getDailyStorage(DAILY_VISIT_COUNT_KEY)).toEqual({ 1001: 2, 1002: 1 })
  await markDone(DAILY_SIGN_IN_KEY, '1001')
  expect(await isDoneToday(DAILY_SIGN_IN_KEY, '1002')).toBe(false)
})

// 0 is falsy, so the second call writes nothing and 5 stays.
test('nothing empty is stored, and a host without a store knows nothing', async () => {
  startHost()
  setDailyStorage('a', 5)
  setDailyStorage('a', 0)
  expect(await getDailyStorage('a')).toBe(5)
  startHost({ without: ['getCacheData', 'setCacheData'] })
  setDailyStorage('a', 5)
  expect(await getDailyStorage('a')).toBeNull()
})
