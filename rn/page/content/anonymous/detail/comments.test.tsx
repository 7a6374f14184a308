/*
 * Follows one comment through three pages that stay open together: two lists of the same circle,
 * and the post opened from the second. It checks that the new count reaches both lists and that
 * the post gets followed.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

const text = /^某位主管在走廊/
/** The number beside the comment sign of the card. */
const commentsOn = (page: Page) =>
  page.getAllByLabelText(/^评论/).find(button => button.textContent === '96' || button.textContent === '97')
    ?.textContent

test('who comments a post follows it, and its cards in two lists count alike', async () => {
  // Loaded ahead, so that the search for the text field below does not have to wait for this
  // module too.
  await import('@/page/content/comment/input/KeyboardBoard')
  const first = await openPage('GossipCircle?webcid=302')
  await first.findByText(text)
  first.host.open('GossipCircle?webcid=302')
  const second = await first.openTop()
  await second.findByText(text)
  expect([commentsOn(first), commentsOn(second)]).toEqual(['96', '96'])

  fireEvent.click(second.getByText(text))
  const page = await second.openTop()
  await page.findByText('评论 96')
  fireEvent.click(await page.findByText(/友善发言|栖友一场|发言更安全/))
  const board = await page.findByLabelText('评论', { selector: 'textarea' })
  fireEvent.change(board, { target: { value: '明天见' } })
  fireEvent.click(page.getByText('发送'))
  await page.findByText('明天见')
  await page.findByText('评论 97')
  // The first list is not touched after opening, so its 97 must come from the comment made
  // elsewhere. Another count, such as 98, would give undefined and fail.
  await expect.poll(() => [commentsOn(first), commentsOn(second)]).toEqual(['97', '97'])
  // The test presses no follow button: the request comes from commenting.
  await expect
    .poll(() => page.host.log.entries.filter(({ title }) => title.includes('gossip/v3/follow')))
    .toHaveLength(1)
})
