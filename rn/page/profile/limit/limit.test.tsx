/*
 * Checks the limit page as a member sees it, with and without a limit, and the two pure helpers
 * for clocks and visit times. The last call runs the page against damaged replies of the status
 * request.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { clockOf } from '@/components/hook/useCountdown'
import { formatVisitTime } from '@/page/profile/limit/visitTime'

test('a member learns how long to wait, and at the end that it is over', async () => {
  const limited = await openPage('AccessLimit')
  await limited.findByText('01')
  expect(limited.getByRole('timer').textContent).toMatch(/^01:0[12]:\d\d$/)

  const free = await openPage('AccessLimit', { account: 'recruiter' })
  await free.findByText(/限制已解除/)
  expect(free.queryByRole('timer')).toBeNull()
})

test('the time left in hours, minutes and seconds', () => {
  // 3,725,900 ms are 3600 s, 120 s and 5 s; the remaining 900 ms are dropped, not rounded up.
  expect(clockOf(3_725_900)).toEqual([1, 2, 5])
})

test('times of visits are shorter the later they were', () => {
  const at = (days: number) => dayjs().startOf('day').subtract(days, 'day').add(1, 'hour')
  const shown = (days: number) => formatVisitTime(at(days).format('YYYY-MM-DD HH:mm:ss'))
  expect([shown(0), shown(1)]).toEqual(['01:00', '昨天'])
  expect(shown(6)).toMatch(/^星期/)
  expect(shown(7)).toBe(at(7).format('MM-DD'))
  expect(formatVisitTime('刚刚')).toBe('刚刚')
  // Month 13 fails the date pattern. The next text passes it, but dayjs finds no valid date there,
  // so it is kept too.
  expect(formatVisitTime('2024-13-01')).toBe('2024-13-01')
  expect(formatVisitTime('2024-12-01 来过两次')).toBe('2024-12-01 来过两次')
})

testDamagedReplies('get_limit_status', answer => openPage('AccessLimit', { answer }))
