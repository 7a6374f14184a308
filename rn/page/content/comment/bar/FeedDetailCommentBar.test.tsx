import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['', null],
  ['&mid=77', '77'],
])('an author who wants to be written to has a chat beside the input, and no gifts: "%s"', async (query, mid) => {
  const page = await openPage(`FeedDetailPage?id=52004${query}`)
  fireEvent.click(await page.findByText('私聊'))
  expect(page.queryByLabelText('礼物')).toBeNull()
  const chats = () => page.host.log.entries.filter(({ title }) => title === 'chat').map(({ detail }) => detail)
  await expect.poll(chats).toEqual([[mid, '1028', false, null, false]])
})
