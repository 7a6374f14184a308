/*
 * Pins the two width measures and the cutting of texts, first with fixed examples, then as a
 * property of random ones.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { getByteLength, stringLength, truncateStr } from '@/core/util/textWidth'

test('a wide character takes two places, an emoji too', () => {
  // By code point é is 1, 中 2 and the emoji 2. By halves é already counts 2 and the emoji 4.
  expect(getByteLength('é中😀')).toBe(5)
  expect(stringLength('é中😀')).toBe(8)
})

// In 'a😀b' the emoji overdraws the room, which is never given back, so the narrow b cannot slip in
// after it.
test.each([
  ['abcdef', 4, undefined, 'abcd...'],
  ['abcdef', 4, 'head', '...cdef'],
  ['abcdef', 4, 'middle', 'ab...ef'],
  ['abcdef', 6, 'middle', 'abcdef'],
  ['产品经理', 5, undefined, '产品...'],
  ['产品a理', 5, undefined, '产品a...'],
  ['a😀b', 2, undefined, 'a...'],
  ['abc', 0, undefined, ''],
] as const)('"%s" in %i places, cut at the %s: "%s"', (text, max, position, cut) => {
  expect(truncateStr(text, max, undefined, position)).toBe(cut)
})

const anyText = fc.string({ unit: 'grapheme' })

test('whatever the text, what is left of it has room, and no character is cut in two', () => {
  fc.assert(
    fc.property(
      anyText,
      fc.integer({ min: 1, max: 12 }),
      fc.constantFrom('head', 'middle', 'tail'),
      (text, max, at) => {
        // A line break as the ellipsis lets the split below tell the kept start from the kept end.
        const cut = truncateStr(text, max, '\n', at)
        if (getByteLength(text) <= max) return cut === text

        const [start = '', end = ''] = cut.split('\n')
        expect(getByteLength(start + end)).toBeLessThanOrEqual(max)
        expect([...text].slice(0, [...start].length).join('')).toBe(start)
        // Counting from the length keeps this right for an empty end, where slice(-0) would return
        // everything.
        expect([...text].slice([...text].length - [...end].length).join('')).toBe(end)
      },
    ),
  )
})
