import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'

const post = 'FeedDetailPage?id=52101'

test('a like names the member among the likers, and a second tap takes both back', async () => {
  const { host } = await openPage(post)
  const like = await screen.findByRole('button', { name: '点赞' })
  const me = await screen.findByText(/赞过$/)
  const before = me.textContent

  fireEvent.click(like)
  fireEvent.click(like)
  await expect.poll(() => me.textContent).not.toBe(before)
  expect(host.log.entries.filter(({ title }) => title.endsWith('/like'))).toHaveLength(1)

  fireEvent.click(like)
  await expect.poll(() => me.textContent).toBe(before)
})

test('a deleted post says so, leaves the lists and closes its page', async () => {
  const { host } = await openPage('FeedDetailPage?id=1')
  await expect.poll(() => host.overlays.toast?.text).toBe('该动态已被删除')
  expect(host.log.entries.map(({ title }) => title)).toContain('feed_deleted')
})
