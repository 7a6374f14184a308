/*
 * Checks the numeric comparison in both directions together with gte, then the comparison by
 * texts.
 */
import { expect, test } from 'vitest'
import { compareAppVersion } from '@/core/version/compareAppVersion'
import { compareVersion } from '@/core/version/compareVersion'
import { gte } from '@/core/version/gte'

test.each([
  ['6.6.34', '6.6.6', 1],
  ['5.1', '5.1.0', 0],
  ['5..1', '5.0.1', 0],
  ['', '1', -1],
  ['1', undefined, 1],
  ['', undefined, 0],
])('%s and %s: %i', (a, b, expected) => {
  expect(compareVersion(a, b)).toBe(expected)
  // Negating 0 would give -0, which toBe tells apart from 0.
  expect(compareVersion(b, a)).toBe(expected && -expected)
  expect(gte(a, b)).toBe(expected < 0 ? 0 : 1)
})

// "10" sorts before "9" as a text, while the number 5.1 loosely equals "5.10".
test.each([
  ['5.10.0', '5.9.0', -1],
  ['6.0.1', '5.0.0', 1],
  [5, '5', 0],
  [5.1, '5.10', 0],
  ['5.0', '5.0.0', 0],
  [undefined, '1', -1],
])('as texts, %s and %s: %i', (a, b, expected) => {
  expect(compareAppVersion(a, b)).toBe(expected)
})
