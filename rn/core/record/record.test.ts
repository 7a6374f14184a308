/*
 * Feeds the shapes with values as a server may send them, first single values, then records, lists
 * and maps. Two rules run through it: what cannot be read becomes undefined or is left out, and
 * what needs no change comes back as the same object.
 */
import { expect, test } from 'vitest'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, mapOf, number, text } from '@/core/record/values'

test.each<[string, Shape<unknown>, [came: unknown, read: unknown][]]>([
  [
    'text',
    text,
    [
      ['a', 'a'],
      [7, '7'],
      ['', ''],
      [null, undefined],
      [{}, undefined],
      [true, undefined],
    ],
  ],
  [
    'number',
    number,
    [
      [0, 0],
      ['4147', 4147],
      [true, 1],
      ['', undefined],
      ['a', undefined],
      [Number.NaN, undefined],
      [{ toString: 0 }, undefined],
    ],
  ],
  [
    'id',
    id,
    [
      [15, 15],
      ['15', '15'],
      ['', undefined],
      [null, undefined],
      [true, undefined],
    ],
  ],
  [
    'flag',
    flag,
    [
      ['0', false],
      ['1', true],
      ['false', false],
      [0, 0],
      [true, true],
      [[], undefined],
    ],
  ],
])('%s', (_kind, shape, cases) => {
  // Compares without converting, so a flag of 0 has to stay 0 and not become false.
  for (const [came, read] of cases) expect(shape(came), JSON.stringify(came)).toBe(read)
})

/**
 * Naming `url` last makes it needed: a picture with only a width is no picture, and the list below
 * drops it.
 */
const picture = record({ url: text, w: number }, 'url')
const post = record({
  like_cnt: number,
  imgs: listOf(picture),
  header: record({ title: text }),
  can_delete: asItCame<unknown>(),
})

test('what is wrong is left out, at any depth, and what is not named stays', () => {
  const came = {
    like_cnt: '4147',
    imgs: [null, { url: 'a', w: '3' }, { w: 3 }, 'b'],
    header: { title: null, badge: null },
    can_delete: '1',
    other: '1',
  }
  // A copy to compare with at the end, since corrections must go into a new object and never into
  // the caller's.
  const before = structuredClone(came)
  // Of four images one is left, its width '3' now a number. The null title goes because `text`
  // refuses it, while the null badge stays because no field names it.
  expect(post(came)).toEqual({
    like_cnt: 4147,
    imgs: [{ url: 'a', w: 3 }],
    header: { badge: null },
    can_delete: '1',
    other: '1',
  })
  expect(came).toEqual(before)
  // A list is refused as well, even one that holds a good record.
  expect([null, undefined, 'text', [came], 7].map(post)).toEqual(Array(5).fill(undefined))
})

test('a sound record is handed on itself', () => {
  const sound = { like_cnt: 1, imgs: [{ url: 'a' }], header: { title: '' } }
  // Identity, not equality: one needless copy at any depth would fail here.
  expect(post(sound)).toBe(sound)
})

test('a map keeps the entries of its kind', () => {
  const tips = { 1: '新职位', 2: '' }
  expect(mapOf(text)(tips)).toBe(tips)
  // The number 7 becomes text, and null and the object are dropped. The empty text under 2 stays,
  // as only undefined counts as missing.
  expect(mapOf(text)({ ...tips, 3: 7, 4: null, 5: { text: '新职位' } })).toEqual({ ...tips, 3: '7' })
  expect([null, undefined, 'text', 7].map(mapOf(text))).toEqual(Array(4).fill(undefined))
})
