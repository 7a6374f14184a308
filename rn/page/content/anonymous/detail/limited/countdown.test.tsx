/*
 * Runs the countdown on fake timers from 3 to its end, with the wall clock set back an hour on the
 * way.
 */
import { inPage } from '@test/inPage'
import { act, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { LimitedVisibleCountdown } from '@/page/content/anonymous/detail/limited/LimitedVisibleCountdown'
import { getLimitedVisibleMonotonicNow } from '@/page/content/anonymous/detail/limited/limitedVisibleClock'

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

test('the countdown ends once, and no clock that is set back makes it longer', async () => {
  vi.useFakeTimers()
  const onFinish = vi.fn()
  const deadline = getLimitedVisibleMonotonicNow() + 3000
  render(<LimitedVisibleCountdown deadline={deadline} onFinish={onFinish} />, { wrapper: inPage() })
  screen.getByText('3')
  await pass(1000)
  screen.getByText('2')
  // Wall time now lies behind the last reading, so the next tick counts the 1000 ms of
  // `performance.now()` instead, and the end still comes after 3 seconds.
  vi.setSystemTime(Date.now() - 3_600_000)
  await pass(2000)
  expect(onFinish).toHaveBeenCalledOnce()
  await pass(5000)
  expect(onFinish).toHaveBeenCalledOnce()
})
