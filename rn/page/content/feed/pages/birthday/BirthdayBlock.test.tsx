/*
 * Runs the friend feed page against replies that the tests alter. The first test takes the wish
 * dialog through a partial failure, a retry and a second opening; the other checks which birthday
 * design is drawn.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const isComment = (path: string) => path.includes('/addcmt')

test('one wish goes to several friends at once, and who did not get it stays chosen', async () => {
  let isRefused = true
  // Refuses just the comment request whose usual reply contains 54102, and only while `isRefused`
  // is set. One receiver of a round thus fails while the other succeeds.
  const answer = (path: string, reply: unknown) =>
    isComment(path) && isRefused && JSON.stringify(reply).includes('54102')
      ? { result: 'error', error_msg: '对方关闭了评论' }
      : reply
  const page = await openPage('FriendFeedPage?tab=all', { answer })
  fireEvent.click(await page.findByText('送祝福'))
  // Without ready-made wishes one is no receiver.
  expect((await page.findAllByRole('checkbox')).map(person => person.textContent)).toEqual(['陈述白', '纪南星', '杜若'])
  const send = page.getByText('发送')
  fireEvent.click(page.getByRole('checkbox', { name: '杜若' }))
  // No wish is chosen yet, so this press must not start sending.
  fireEvent.click(send)
  expect(page.queryByText('发送中...')).toBeNull()

  fireEvent.click(page.getByRole('radio', { name: '生日快乐！' }))
  fireEvent.click(send)
  expect(await page.findByText('发送中...')).toBeTruthy()
  await page.findByText('发送')
  expect(page.host.overlays.toast?.text).toBe('对方关闭了评论')
  // 陈述白 got the wish and 杜若 was unticked by hand, which leaves the refused one for the retry.
  const chosen = page.getAllByRole('checkbox', { checked: true })
  expect(chosen.map(person => person.textContent)).toEqual(['纪南星'])

  isRefused = false
  fireEvent.click(page.getByText('发送'))
  await expect.poll(() => page.queryByText('发给谁')).toBeNull()
  expect(page.host.overlays.toast?.text).toBe('已为 1 位好友送上祝福')

  passTime(1000)
  fireEvent.click(page.getByText('送祝福'))
  // Those already served are no longer ticked when the dialog opens again.
  const next = await page.findAllByRole('checkbox', { checked: true })
  expect(next.map(person => person.textContent)).toEqual(['杜若'])
  fireEvent.click(page.getByRole('checkbox', { name: '陈述白' }))
  fireEvent.click(page.getByRole('radio', { name: '生日快乐！' }))
  fireEvent.click(page.getByText('发送'))
  await expect.poll(() => page.queryByText('发给谁')).toBeNull()
  // The count is 1 although 陈述白 was pressed too: that friend was served in the first round.
  expect(page.host.overlays.toast?.text).toBe('已为 1 位好友送上祝福')
})

// A `0` in the route is text and therefore truthy, so it beats a variable of `1` and keeps the
// older design.
test.each<[query: string, variable: string, isNew: boolean]>([
  ['?network_feed_birthday_v3=1', '0', true],
  ['?network_feed_birthday_v3=', '1', true],
  ['?network_feed_birthday_v3=0', '1', false],
  ['', '', false],
])('the route %j goes before the variable %j', async (query, network_feed_birthday_v3, isNew) => {
  const answer = (path: string, reply: unknown) =>
    path.includes('variable') ? { result: 'ok', variables: { network_feed_birthday_v3 } } : reply
  const page = await openPage(`FriendFeedPage${query || '?'}&tab=all`, { answer })
  // The name has to appear first, or a missing button could just mean that the block is still
  // loading.
  await page.findByText('陈述白')
  expect(page.queryAllByText('送祝福')).toHaveLength(Number(isNew))
})
