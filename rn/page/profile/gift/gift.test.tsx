/*
 * Drives the profile's gift wall through a simulated host: each test opens a page, presses what it
 * finds, then checks the toasts, front page or log entries the host recorded. The last test skips
 * the wall and calls `toIMByMid` directly.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { toIMByMid } from '@/page/profile/gift/toIMByMid'

test('the first gift for an empty wall hangs there at once', async () => {
  const friend = await openPage('ContactDetail?uid=1008&dstu=1008')
  fireEvent.click(await friend.findByText('去送礼>'))
  await answerHost(friend.host, '一杯咖啡，背包有 8 件')
  await friend.findByLabelText('一杯咖啡')
  expect(friend.host.overlays.toast?.text).toBe('送礼成功')
  expect(friend.queryByText('去送礼>')).toBeNull()
})

test('a wall shows three gifts, and its records name all', async () => {
  const friend = await openPage('ContactDetail?uid=1005&dstu=1005')
  await waitFor(() => expect(friend.getAllByLabelText(/^一(朵|杯|块|团|枚)/)).toHaveLength(3))
  fireEvent.click(friend.getByLabelText('全部礼物'))
  await expect.poll(() => friend.host.pages.front?.target).toMatch(/n\/platform\/gift-wall\?dst_uid=1005$/)
  // The record carries five ids though three gifts are drawn, and `gift_num` is 6, so it is not
  // the number of ids.
  expect(friend.host.log.entries.find(({ title }) => title === 'profile_gift_wall_click')?.detail).toMatchObject({
    gift_id: '5,2,4,3,1',
    gift_num: 6,
  })
})

test('the owner hides the wall; when that fails the switch stays where it was', async () => {
  const refuse = { refused: true }
  const own = await openPage('ContactDetail?uid=1001&dstu=1001', {
    // Reads `refuse.refused` on each reply, so clearing the flag later lets the same page succeed
    // without being reopened.
    answer: (path, reply) =>
      refuse.refused && path.includes('set-gift-wall') ? { result: 'error', error_msg: '稍后再试' } : reply,
  })
  fireEvent.click(await own.findByText('公开'))
  await waitFor(() => expect(own.host.overlays.toast?.text).toBe('稍后再试'))
  expect(own.getByText('公开')).toBeTruthy()
  refuse.refused = false
  // Moves the clock on by as much as `pressed.pressThrottle`, 500, so the second press is not
  // dropped as a double tap.
  passTime(500)
  fireEvent.click(own.getByText('公开'))
  await own.findByText('隐藏')
})

test('chats open at a message, and not without one', async () => {
  const { host, react_id } = await openPage(null)
  // An empty `mid` is falsy and must open nothing; otherwise the count at the end would exceed 2.
  toIMByMid(react_id, '', 'gift_wall')
  toIMByMid(react_id, 8801, 'gift_wall')
  await expect.poll(() => host.pages.front?.target).toBe('vornkelto://messagebox?mid=8801&fr=gift_wall')
  expect(host.pages.pages).toHaveLength(2)
})
