/*
 * Checks which look and job tab each version gets, on both sides of the limits 5.0.0, 5.99.0 and
 * 6.1.74.
 */
import { expect, test } from 'vitest'
import { compareVersionJobTab, compareVersionV6, getAppUIVersion } from '@/core/variables/uiVersion'

test.each([
  [undefined, {}, false],
  ['', {}, false],
  ['next', {}, false],
  ['4.99.9', {}, false],
  ['5.0.0', { v5ui: true }, false],
  ['5.98.120', { v5ui: true }, false],
  ['5.99.0', { v6ui: true }, false],
  ['6.1.73', { v6ui: true }, false],
  ['6.1.74', { v6ui: true }, true],
  ['10.0.0', { v6ui: true }, true],
])('version %s', (version, ui, hasJobTab) => {
  expect(getAppUIVersion(version)).toEqual(ui)
  // Compares identity, not content: a new record for the same version would look like a changed
  // property to the rows.
  expect(getAppUIVersion(version)).toBe(getAppUIVersion(version))
  expect(compareVersionV6(version)).toBe('v6ui' in ui)
  expect(compareVersionJobTab(version)).toBe(hasJobTab)
})
