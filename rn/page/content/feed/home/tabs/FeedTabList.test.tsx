/*
 * Checks on the opened page that a hidden tab neither loads nor reacts to the host. What the
 * followed tab asks for is counted in the host's log, and the home feed is watched through the
 * reasons passed to getFeedListApi.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as config from '@/core/config/getContentConfig'
import * as requests from '@/page/post/actions/feedRequests'

test('each tab loads when it is first shown, and only the one in sight is refreshed or pictured', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const { host, react_id, findAllByLabelText, findByRole } = await openPage('FeedTabList')
  await findAllByLabelText(/^点赞/)
  const followed = () => host.log.entries.filter(({ title }) => title.includes('follow_feed')).length
  // The home feed has drawn its cards by now, so a followed feed that loaded too early would show
  // here.
  expect(followed()).toBe(0)

  fireEvent.click(await findByRole('tab', { name: '关注' }))
  await expect.poll(followed).toBe(1)
  host.raise('refresh_page', { hosttype: 701, react_id })
  await expect.poll(followed).toBe(2)
  // The home feed is hidden at this point; this reason would mean that the refresh had reached it
  // too.
  expect(ask.mock.calls.map(([{ reason }]) => reason)).not.toContain('user_refresh')

  host.raise('action.to.webview', { action: 'action.takescreenshot' })
  const pictured = () => host.log.entries.filter(({ title }) => title === 'content_screenshot')
  // The array must match in length, so exactly one report passes, and it must name the tab in
  // sight.
  await expect.poll(pictured).toMatchObject([{ detail: { scene: 'feed_list', tab_name: 'focus_list' } }])
})

test('after a long time away the tab in sight is refreshed at once, the other when it is shown', async () => {
  vi.spyOn(config, 'getContentConfig').mockResolvedValue({ data: { foreground_refresh_interval: 60 } })
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const reasons = () => ask.mock.calls.map(([{ reason }]) => reason)
  const { host, findAllByLabelText, findByRole } = await openPage('FeedTabList')
  await findAllByLabelText(/^点赞/)
  const followed = () => host.log.entries.filter(({ title }) => title.includes('follow_feed')).length
  fireEvent.click(await findByRole('tab', { name: '关注' }))
  await expect.poll(followed).toBe(1)

  host.pages.setInFront(false)
  // Time passes between leaving and returning, so the return finds the interval of 60 exceeded.
  passTime(120_000)
  host.pages.setInFront(true)
  await expect.poll(followed).toBe(2)
  // Has to stand before the click below, which sets off the refresh that was held back.
  expect(reasons()).not.toContain('foreground_refresh')
  fireEvent.click(await findByRole('tab', { name: '推荐' }))
  await expect.poll(reasons).toContain('foreground_refresh')
})
