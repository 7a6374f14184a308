/*
 * Exercises hooks and helpers from outside, through rerenders, fake time, hand-made scroll events
 * and rendered text. Each test works at an edge where one step more or less changes the outcome.
 */
import { render, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CodePointEmoji } from '@/core/util/CodePointEmoji'
import { getOnScrollListenToEnd } from '@/core/util/scroll'
import { useDebounceFn } from '@/core/util/useDebounceFn'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'

test('calls that follow one another run the latest function once, and none runs after the page has gone', () => {
  vi.useFakeTimers()
  const search = vi.fn()
  const { result, rerender, unmount } = renderHook(
    ({ page }) => useDebounceFn((word: string) => search(page, word), { wait: 100 }),
    { initialProps: { page: 1 } },
  )
  const { run } = result.current
  run('a')
  // One millisecond short of the wait, so 'a' has not run yet and the next call starts the 100 ms
  // again.
  vi.advanceTimersByTime(99)
  run('ab')
  // The waiting call reads the function from a ref when it fires, so it searches with page 2
  // although it was made on page 1.
  rerender({ page: 2 })
  expect(result.current.run).toBe(run)
  vi.advanceTimersByTime(100)
  expect(search.mock.calls).toEqual([[2, 'ab']])

  // Cancelling drops 'abc' and the effect's cleanup drops 'abcd'; a leak of either would raise the
  // count above one.
  run('abc')
  result.current.cancel()
  run('abcd')
  unmount()
  vi.advanceTimersByTime(1000)
  expect(search).toHaveBeenCalledOnce()
})

test('a value is computed again only for another content', () => {
  const { result, rerender } = renderHook(({ filter }) => useDeepCompareMemo(() => ({ filter }), [filter]), {
    initialProps: { filter: { city: ['北京'] } },
  })
  const first = result.current
  rerender({ filter: { city: ['北京'] } })
  expect(result.current).toBe(first)
  rerender({ filter: { city: ['上海'] } })
  expect(result.current.filter).toEqual({ city: ['上海'] })
})

test('every scroll near the end is told', () => {
  const scroll = (y: number, x = 0) => ({
    nativeEvent: {
      layoutMeasurement: { width: 100, height: 200 },
      contentOffset: { x, y },
      contentSize: { width: 300, height: 1000.9 },
    },
  })
  const near = vi.fn()
  const down = getOnScrollListenToEnd({ distanceToEnd: 50, callback: near }) as (event: unknown) => void
  // The limit is 1000.9 - 50, cut to 950. An offset of 749.9 reaches 949.9, cut to 949, and
  // misses; 750 reaches 950.
  for (const y of [749.9, 750, 760]) down(scroll(y))
  expect(near.mock.calls.map(([event]) => event.contentOffset.y)).toEqual([750, 760])

  const across = getOnScrollListenToEnd({ isHorizontal: true, callback: near }) as (event: unknown) => void
  // With no distance given the limit is 300: 199 + 100 falls short, 200 + 100 meets it. The shared
  // mock already holds two calls.
  for (const x of [199, 200]) across(scroll(0, x))
  expect(near).toHaveBeenCalledTimes(3)
})

test.each([
  ['U+1F600', '😀'],
  ['U+110000', ''],
  ['smile', ''],
  [undefined, ''],
])('the code %s draws "%s"', (code, drawn) => {
  expect(render(<CodePointEmoji code={code} />).container.textContent).toBe(drawn)
})
