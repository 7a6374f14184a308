/*
 * Feeds the pager scroll positions that end off a page and checks which page it reports.
 */
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { usePager } from '@/components/tab/usePager'

test('a scroll view that stops between two pages is at the nearer one', () => {
  const onChangeTab = vi.fn()
  const { result } = renderHook(() => usePager({ initialPage: 1, width: 400, count: 3, onChangeTab }))
  // In pages of 400 these are 0.475, 0.525 and 1.525, which round to 0, 1 and 2. Each differs from
  // the page before it, so each is reported.
  for (const x of [190, 210, 610]) {
    const event = { nativeEvent: { contentOffset: { x, y: 0 } } }
    act(() => result.current.scrollProps.onMomentumScrollEnd(event as never))
  }
  expect(onChangeTab.mock.calls).toEqual([[{ i: 0 }], [{ i: 1 }], [{ i: 2 }]])
})
