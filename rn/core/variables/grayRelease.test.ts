/*
 * Checks the rollout tests at the edges of their shares, with ids as numbers, as texts and left
 * out.
 */
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { gray121, gray379, gray443 } from '@/core/variables/grayRelease'

// 379 + 188 leaves 188, which is below 189. A text counts by its leading digits, and one without
// any gives NaN, which fails each comparison.
test.each([
  [gray379, 188, true],
  [gray379, 189, false],
  [gray379, 379 + 188, true],
  [gray379, '188 and more', true],
  [gray443, 220, true],
  [gray443, 221, false],
  [gray121, 3121, true],
  [gray121, '1210', false],
  [gray121, 'nobody', false],
  // The signed-in member is 1001.
  [gray379, undefined, 1001 % 379 < 189],
  [gray121, undefined, false],
])('%o of %s: %s', (isChosen, member, chosen) => {
  expect(isChosen(member)).toBe(chosen)
})

test('the members of the list pass every test', () => {
  AppConfig.GLU.push(189)
  try {
    expect([gray379('189'), gray443(189), gray121(189)]).toEqual([true, true, true])
  } finally {
    AppConfig.GLU.pop()
  }
})
