/*
 * Checks that broken, empty and absent texts give the fallback, while the text "null" gives a real
 * null.
 */
import { expect, test } from 'vitest'
import { safeJsonParse } from '@/core/request/safeJsonParse'

test.each([
  ['{"a":1}', { a: 1 }],
  ['null', null],
  ['{"a"', 'fallback'],
  ['', 'fallback'],
  [undefined, 'fallback'],
  [null, 'fallback'],
])('%j holds %j', (text, held) => {
  expect(safeJsonParse<unknown>(text, 'fallback')).toEqual(held)
})
