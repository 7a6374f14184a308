/*
 * Moves the clock between pushes to see which event a search of the buffer finds.
 */
import { expect, test, vi } from 'vitest'
import { TimedEventBuffer } from '@/core/tracking/TimedEventBuffer'

test('the newest tap of the names is found, however old, as long as no other lies before the window', () => {
  const after = (ms: number) => vi.setSystemTime(Date.now() + ms)
  const found = (window?: number) => TimedEventBuffer.findOne(['history_item', 'rank_item'], window)?.data

  TimedEventBuffer.push('rank_item', { at: 1 })
  after(60)
  expect(found(50)).toEqual({ at: 1 })

  TimedEventBuffer.push('tab')
  after(40)
  expect(found(50)).toEqual({ at: 1 })
  after(20)
  // The window now starts at 70 ms, after the tab at 60, so the search ends there.
  expect(found(50)).toBeUndefined()
  expect(found()).toEqual({ at: 1 })

  TimedEventBuffer.push('history_item', { at: 2 })
  expect(found(50)).toEqual({ at: 2 })
  after(2001)
  // Events older than 2000 ms are dropped, however wide the window.
  expect(found(10_000)).toBeUndefined()
})
