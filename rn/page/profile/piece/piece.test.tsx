/*
 * Checks four small pieces of the profile page: text shortening, the id list, the refresh of the
 * front tab and the follow bubble. The first two are plain calls with expected values. The refresh
 * runs on fake timers against a bare object in place of a page, and the bubble is drawn in an
 * opened page whose answers a case may replace.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { FollowGuideBubble } from '@/page/profile/piece/FollowGuideBubble'
import { isListedId } from '@/page/profile/piece/isListedId'
import { refreshActiveTab } from '@/page/profile/piece/refreshActiveTab'
import { joinShortLabels, shortenLabel, shortenText } from '@/page/profile/piece/shorten'

// For a text the mark takes three of five characters and leaves two; for a label it takes one of
// eight and leaves seven. A limit of 2 has no room for the mark, so the text is cut bare.
test.each([
  [shortenText('一二三四五六七八九十', 5), '一二...'],
  [shortenText('一二三四五六七八九十', 2), '一二'],
  [shortenText('一二三', 3), '一二三'],
  [shortenLabel(' 一二三四五六七八九 '), '一二三四五六七...'],
  [shortenLabel('👍🏽一二三四五六', 8), '👍🏽一二三四五六'],
  [joinShortLabels(['融资', ' ', null, '招聘', '出海']), '融资、招聘...'],
  [joinShortLabels(['', ' ']), ''],
])('a text is shortened to %s', (shown, text) => expect(shown).toBe(text))

test('ids are compared as numbers', () => {
  expect(['4439', 44, undefined].map(isListedId)).toEqual([true, false, false])
})

test('a tab that cannot be refreshed says why, for a moment', async () => {
  vi.useFakeTimers()
  const refresh = vi.fn(() => Promise.reject(new Error()))
  const page = { refreshing: false, refreshTips: '', activeTabIndex: 1, tabRefreshCallbacks: { 1: refresh } }
  const done = refreshActiveTab(page)
  // The first call sets `refreshing` before its first await, so this second one returns at once
  // and the callback runs only once.
  refreshActiveTab(page)
  // No time passes here; this only lets the rejected promise reach the catch.
  await vi.advanceTimersByTimeAsync(0)
  expect(page).toMatchObject({ refreshing: false, refreshTips: '刷新失败' })
  expect(refresh).toHaveBeenCalledOnce()
  await vi.advanceTimersByTimeAsync(1500)
  await done
  expect(page.refreshTips).toBe('')
})

test('the bubble goes once the member is followed, and stays when that fails', async () => {
  // Only the follow request is answered with an error; the other replies pass through unchanged.
  const failing = await openPage(<FollowGuideBubble cube_user_id={1005} />, {
    answer: (path, reply) => (path.includes('cue_one') ? { result: 'error', error_msg: '关注失败' } : reply),
  })
  fireEvent.click(failing.getByText(/^关注TA/))
  await waitFor(() => expect(failing.host.overlays.toast?.text).toBe('关注失败'))
  failing.getByText(/^关注TA/)

  const page = await openPage(<FollowGuideBubble cube_user_id={1005} />)
  fireEvent.click(page.getByText(/^关注TA/))
  await waitFor(() => expect(page.queryByText(/^关注TA/)).toBeNull())
})
