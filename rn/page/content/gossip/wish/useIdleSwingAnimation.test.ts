/*
 * Counts the swings of an idle button with fake timers, one Animated.sequence for each swing. In
 * 30 seconds a period of 10 gives three and one of 12 gives two.
 */
import { renderHook } from '@testing-library/react'
import { Animated } from 'react-native'
import { expect, test, vi } from 'vitest'
import { useIdleSwingAnimation } from '@/page/content/gossip/wish/useIdleSwingAnimation'

test.each([
  ['every ten seconds', undefined, 3],
  ['every twelve seconds', 12_000, 2],
  ['never', 0, 0],
  ['never', -1, 0],
])('a button that is left alone swings %s', (_name, period, swings) => {
  vi.useFakeTimers()
  const swing = vi.spyOn(Animated, 'sequence')
  const { result, unmount } = renderHook(() => useIdleSwingAnimation(period))
  vi.advanceTimersByTime(30_000)
  expect(swing).toHaveBeenCalledTimes(swings)

  vi.advanceTimersByTime(9000)
  // At 39 seconds the wait starts over, so the swings due at 40 or 48 do not come by 48.
  result.current.resetIdleTimer()
  const before = swing.mock.calls.length
  vi.advanceTimersByTime(9000)
  expect(swing).toHaveBeenCalledTimes(before)
  unmount()
  vi.advanceTimersByTime(30_000)
  expect(swing).toHaveBeenCalledTimes(before)
})
