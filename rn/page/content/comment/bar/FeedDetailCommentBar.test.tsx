/*
 * Opens whole pages in the test host and checks the foot of a post's page. One test presses the
 * chat beside the input and reads what the host logged; the other hands the page its post on the
 * way there, with the host in its failing mood.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'

test.each([
  ['', null],
  ['&mid=77', '77'],
])('an author who wants to be written to has a chat beside the input, and no gifts: "%s"', async (query, mid) => {
  const page = await openPage(`FeedDetailPage?id=52004${query}`)
  fireEvent.click(await page.findByText('私聊'))
  expect(page.queryByLabelText('礼物')).toBeNull()
  // Read anew at each poll, since the chat entry may reach the log only after the press.
  const chats = () => page.host.log.entries.filter(({ title }) => title === 'chat').map(({ detail }) => detail)
  await expect.poll(chats).toEqual([[mid, '1028', false, null, false]])
})

test('where no more than a copy of the post is here, a comment still has a name', async () => {
  const below = await openPage(null, { mood: 'failing' })
  const feed = { id: 51301, style1: { text: '从搬货到管十一个仓' } }
  openSchema('', screenRoute('FeedDetailPage', { id: 51301 }), { feed })
  const page = await below.openTop()
  await page.findByText('从搬货到管十一个仓')
  await page.findByLabelText('评论身份：林晚')
})
