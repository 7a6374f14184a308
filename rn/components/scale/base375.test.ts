/*
 * Checks that `setBase` changes what `pt` gives and refuses text.
 */
import { expect, onTestFinished, test } from 'vitest'
import { deviceW, pt, setBase } from '@/components/scale/base375'

test('the base width is set for all callers, and only by a number', () => {
  // The base outlives a test, so it is put back.
  onTestFinished(() => setBase(375))
  expect(() => setBase('414' as never)).toThrow('base width must be number')
  expect(pt(375)).toBeCloseTo(deviceW)
  setBase(deviceW)
  expect(pt(17)).toBe(17)
})
