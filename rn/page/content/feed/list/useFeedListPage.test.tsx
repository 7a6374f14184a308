/*
 * Mounts a bare component around `useFeedListPage`, raises host events at it and checks which
 * callback they reach. The store and the two mocks are shared by the tests, so recorded calls are
 * wiped before each one.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import * as config from '@/core/config/getContentConfig'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'

const calls = { onRefresh: vi.fn(), onReturn: vi.fn() }
const store = new FeedListBase()

function Feed() {
  useFeedListPage({ store, tabName: 'some_feed', ...calls })
  return null
}

beforeEach(() => vi.clearAllMocks())

test('a page refreshes when the host asks it, or when the member was away long enough', async () => {
  const { host, react_id } = await openPage(<Feed />)
  // One of the three gets through: the first counts though its tab number is text, the second
  // names another tab and the third another page.
  await act(async () => {
    host.raise('refresh_page', { hosttype: '701', react_id })
    host.raise('refresh_page', { hosttype: 702, react_id })
    host.raise('refresh_page', { hosttype: 701, react_id: 'other' })
  })
  expect(calls.onRefresh.mock.calls).toEqual([['user_refresh']])
})

test.each<[string, boolean, minutes: number[], string[]]>([
  ['after half an hour in the background', true, [30], ['foreground_refresh']],
  ['after less', true, [29], []],
  ['from behind another page, by an interval of its own', false, [5], ['appear_refresh']],
  ['counts from the first pause', true, [20, 10], ['foreground_refresh']],
])('a return %s', async (_, background, minutes, reasons) => {
  vi.spyOn(config, 'getContentConfig').mockResolvedValue({
    data: { foreground_refresh_interval: 1800, appear_refresh_interval: 300 },
  })
  const { host, react_id } = await openPage(<Feed />)
  const tell = (tag: string) =>
    host.raise('action.to.rn.lifecircle', { action: 'broadcast_to_content', data: { tag, react_id, background } })
  // Lets the configuration promise settle first. Until then the hook measures with its huge
  // default interval, and 30 minutes would count as too early.
  await act(async () => {})

  // With pauses at 0 and 20 minutes the first stamp stays, so the resume sees 20 + 10 = 30
  // minutes. That is 1800 s, and reaching the interval is enough.
  for (const passed of minutes) {
    tell('onHostPause')
    passTime(passed * 60_000)
  }
  tell('onHostResume')
  expect(calls.onRefresh.mock.calls.flat()).toEqual(reasons)
  expect(calls.onReturn).toHaveBeenCalledTimes(reasons.length ? 0 : 1)
})
