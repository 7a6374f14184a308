import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as requests from '@/page/content/feed/actions/feedRequests'

test('each tab loads when it is first shown, and only the one in sight is refreshed or pictured', async () => {
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const { host, react_id, findAllByLabelText, findByRole } = await openPage('FeedTabList')
  await findAllByLabelText('点赞')
  const followed = () => host.log.entries.filter(({ title }) => title.includes('follow_feed')).length
  expect(followed()).toBe(0)

  fireEvent.click(await findByRole('tab', { name: '关注' }))
  await expect.poll(followed).toBe(1)
  host.raise('refresh_page', { hosttype: 701, react_id })
  await expect.poll(followed).toBe(2)
  expect(ask.mock.calls.map(([{ reason }]) => reason)).not.toContain('user_refresh')

  host.raise('action.to.webview', { action: 'action.takescreenshot' })
  const pictured = () => host.log.entries.filter(({ title }) => title === 'content_screenshot')
  await expect.poll(pictured).toMatchObject([{ detail: { scene: 'feed_list', tab_name: 'focus_list' } }])
})
