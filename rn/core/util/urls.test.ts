/*
 * Checks that query texts survive a round trip and that addresses can be extended, trimmed and
 * read. Fixed rows pin the exact output, while random texts look for input that would throw.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { fromQuery, toQuery } from '@/core/util/query'
import { addQueryStr, appendParams, removeParams, removeUrlParam, urlToObject } from '@/core/util/urls'

test('fields keep their order; what is missing, null or a function is left out', () => {
  const fields = { b: '产 品', a: [1, 0], n: null, none: undefined, run: () => {}, empty: '', no: false }
  // The array is written as JSON before it is encoded; an empty text and false count as present.
  expect(toQuery(fields)).toBe('b=%E4%BA%A7%20%E5%93%81&a=%5B1%2C0%5D&empty=&no=false')
})

// The 'binary' unit draws no lone halves of a pair, which toQuery would replace and so not give
// back.
test('every record of texts comes back from its query', () => {
  fc.assert(
    fc.property(fc.dictionary(fc.string({ unit: 'binary' }), fc.string({ unit: 'binary' })), fields => {
      const { '': _, ...named } = fields
      expect(fromQuery(toQuery(named))).toEqual({ ...named })
    }),
  )
})

test('no text is too broken to be read, or to be sent', () => {
  // A stray % makes decoding throw and half an emoji makes encoding throw, unless the helpers step
  // in.
  const halves = fc.string({ unit: fc.constantFrom('%', 'E4', '=', '&', '+', '?', '\ud83d', 'a') })
  fc.assert(
    fc.property(halves, halves, (key, text) => {
      expect(typeof toQuery({ [key]: text, ...fromQuery(text) })).toBe('string')
      expect(removeParams(`a?${text}`, [key]).startsWith('a')).toBe(true)
    }),
  )
})

// removeParams drops each b and writes the rest anew, so d becomes d=. removeUrlParam drops just
// the first b and leaves the other pieces as they were.
test.each([
  [appendParams('a', { b: 1 }), 'a?b=1'],
  [appendParams('a?b=1', { c: 2 }), 'a?b=1&c=2'],
  [appendParams('', { b: 1 }), ''],
  [appendParams('a', { b: null }), 'a'],
  [addQueryStr('a?', 'b=%'), 'a?&b=%'],
  [removeParams('a?b=1&c=%20&b=2&d', ['b']), 'a?c=%20&d='],
  [removeParams('a?b=1', ['b']), 'a'],
  [removeUrlParam('a?bb=1&b=2&c=%20&b=3', 'b'), 'a?bb=1&c=%20&b=3'],
  [removeUrlParam('a?b=2', 'b'), 'a?'],
  [removeUrlParam('a?bb=2', 'b'), 'a?bb=2'],
  [removeUrlParam('b', 'b'), 'b'],
])('%s', (url, expected) => {
  expect(url).toBe(expected)
})

test('the fields of an address are read as they stand', () => {
  // Of z=%20=2 the part after the second equals sign is dropped, and %20 stays encoded.
  expect(urlToObject('a?x=1&&y&z=%20=2')).toEqual({ x: '1', y: '', z: '%20' })
  expect(urlToObject('a')).toEqual({})
})
