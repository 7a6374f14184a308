/*
 * Runs one table of tab layouts through both functions of tabScroll, which must agree until an
 * offset is to be restored.
 */
import { expect, test } from 'vitest'
import { getNextTabScrollX, getTargetTabScrollX } from '@/components/tab/tabScroll'

/**
 * With the default padding of 12, the tab at 320 gives 320 + 60 - 300 + 12 = 92. The last would
 * give 332 and is held at 600 - 300 = 300, the end of the row.
 */
const row = { currentOffsetX: 0, viewportWidth: 300, contentWidth: 600 }

test.each([
  ['beyond the right edge', { tabLayout: { x: 320, width: 60 } }, 92],
  ['beyond the left edge', { currentOffsetX: 200, tabLayout: { x: 150, width: 60 } }, 138],
  ['the first, scrolled away', { currentOffsetX: 200, tabLayout: { x: 5, width: 60 } }, 0],
  ['the last', { tabLayout: { x: 560, width: 60 } }, 300],
  ['in sight', { tabLayout: { x: 20, width: 60 } }, undefined],
  ['in a row that fits', { contentWidth: 250, tabLayout: { x: 320, width: 60 } }, undefined],
  ['not measured', {}, undefined],
])('a tab %s', (_where, change, expected) => {
  expect(getNextTabScrollX({ ...row, ...change })).toBe(expected)
  expect(getTargetTabScrollX({ ...row, ...change })).toBe(expected)
  // Zero is an offset like any other: a truthiness check instead of typeof would fail here in the
  // four cases that scroll.
  expect(getTargetTabScrollX({ ...row, ...change, restoreOffsetX: 0 })).toBeUndefined()
})
