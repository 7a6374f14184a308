/*
 * Runs `withoutCredentials` against records that are put together at random. A sample from
 * `secrets` is wrapped in several `layers`, cleaned, and unwrapped by the matching readers, so
 * that what is left can be compared with the expected rest. The other tests cover values that must
 * come back untouched and texts that do not decode as UTF-8 or end too early.
 */
import fc from 'fast-check'
import { beforeEach, expect, test } from 'vitest'
import { setCurrentPage } from '@/core/page/currentPage'
import { withoutCredentials } from '@/core/request/withoutCredentials'

/**
 * The signs +, / and = change under URL encoding, but the run "OwnToken7" does not, so it can be
 * spotted at any depth.
 */
const own = 'OwnToken7+/9=='
/**
 * Differs from the page's token, so only the field name beside it gives it away.
 */
const older = 'older+/token='

beforeEach(() => setCurrentPage({ auth_info: { u: '7', access_token: own }, req: { component: '' }, react_id: '' }))

/** The ways in which callers put one thing into another, and how it is read there. */
const address = 'https://a.example/页?q=1'
const queryOf = (text: string) => new URLSearchParams(text.slice(text.indexOf('?')))
const layers: [wrap: (inner: unknown) => unknown, read: (outer: never) => unknown][] = [
  [inner => ({ id: 1, inner }), ({ inner }: { inner: unknown }) => inner],
  [inner => [null, inner], ([, inner]: unknown[]) => inner],
  [inner => JSON.stringify(inner), (text: string) => JSON.parse(text)],
  [inner => JSON.stringify({ inner }, null, 2), (text: string) => JSON.parse(text).inner],
  [
    inner => `${address}&inner=${encodeURIComponent(JSON.stringify(inner))}&id=7`,
    (text: string) => JSON.parse(String(queryOf(text).get('inner'))),
  ],
  [
    inner => `vornkelto://web?${new URLSearchParams({ id: '7', inner: JSON.stringify(inner) })}#end`,
    (text: string) => JSON.parse(String(queryOf(text.split('#')[0] ?? '').get('inner'))),
  ],
]

/**
 * In the third pair the name `token` is not a secret one: the field stays, and just the page's own
 * token is cut out of its value.
 */
const secrets: [held: unknown, left: unknown][] = [
  [{ u: '7', access_token: older, tmp_access_token: own }, { u: '7' }],
  [{ access_token: older, trackable_token: 't' }, { trackable_token: 't' }],
  [{ token: own }, { token: '' }],
  [`${address}&access_token=${encodeURIComponent(older)}&id=7`, `${address}&id=7`],
  [`${address}&id=7&access_token=${older}&register_token=${own}`, `${address}&id=7`],
  [`https://a.example/?access_token=${older}#top`, 'https://a.example/#top'],
  ['好 100% %zz &a=b?c', '好 100% %zz &a=b?c'],
]

test('however deep a login lies, and however it is encoded, it is gone and the rest is as it was', () => {
  const wrapped = fc.tuple(fc.constantFrom(...secrets), fc.array(fc.constantFrom(...layers), { maxLength: 5 }))
  fc.assert(
    fc.property(wrapped, ([[held, left], around]) => {
      // The first layer ends up innermost, so reading back has to start from the last one, hence
      // `reduceRight` below.
      const record = around.reduce((inner, [wrap]) => wrap(inner), held)
      const before = JSON.stringify(record)
      const cleaned = withoutCredentials(record)
      expect(JSON.stringify(cleaned)).not.toMatch(/OwnToken7|older/)
      expect(around.reduceRight((outer, [, read]) => read(outer as never), cleaned)).toEqual(left)
      expect(JSON.stringify(record)).toBe(before)
    }),
    { numRuns: 1000 },
  )
})

test('what holds no login is handed back as it came', () => {
  fc.assert(
    fc.property(fc.oneof(fc.jsonValue(), fc.json(), fc.webUrl({ withQueryParameters: true })), value => {
      expect(withoutCredentials(value)).toBe(value)
    }),
  )
})

test('a text that was cut, or is of another alphabet, is cleaned all the same', () => {
  const inner = encodeURIComponent(`kw=%C4%E3&access_token=${encodeURIComponent(older)}&id=7`)
  // `%C4%E3` is not valid UTF-8 and `%E4%BD` breaks off within a character; `decodeURIComponent`
  // would throw on either.
  expect(withoutCredentials(`a?url=${inner}%E4%BD`)).toBe('a?url=kw%3D%25C4%25E3%26id%3D7%E4%BD')
  // The value has no closing quote, so it runs to the end of the text, and the comma before the
  // field goes with it.
  expect(withoutCredentials(`{"id":7,"access_token":"old`)).toBe('{"id":7')
})
