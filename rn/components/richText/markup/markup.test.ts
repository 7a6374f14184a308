/*
 * Checks the markup helpers: reading tags and trees, deriving styles, splitting a text into
 * characters, deciding which profile links may open, and writing the line for a member. Tables pin
 * single cases, while fast-check joins fragments of markup into random texts to test what must
 * hold for any input. Several tests feed one helper's output into another, so a change to the tag
 * syntax can fail in more than one place.
 */
import fc from 'fast-check'
import { describe, expect, test } from 'vitest'
import { canJumpToDrefLink } from '@/components/richText/markup/canJumpToDrefLink'
import { generatePositionDref } from '@/components/richText/markup/generatePositionDref'
import { generateTextElementsWithStyle } from '@/components/richText/markup/generateTextElementsWithStyle'
import type { MarkupNode } from '@/components/richText/markup/MarkupTree'
import { parse } from '@/components/richText/markup/parse'
import { parseDrefTags } from '@/components/richText/markup/parseDrefTags'
import { parseStyle } from '@/components/richText/markup/parseStyle'
import { plainRunText } from '@/components/richText/markup/plainRunText'

// A repeated name keeps its last value, so `t=1 … t=12` gives 12. A `>` inside quotes does not end
// the tag, but a quote in the middle of a value, as in `it's`, is a plain character. An opening
// tag that meets the next one before its `>` is skipped, and one that is never closed gives no
// tag.
test.each([
  ['<dref t=1 v=校友会 t=12></dref>', [{ t: '12', v: '校友会', content: '' }]],
  ['<dref t=0 cs=#ff001f bf>栖栖</dref>', [{ t: '0', content: '栖栖' }]],
  ['<dref t bf v=3>A</dref>', [{ v: '3', content: 'A' }]],
  [
    `1<DREF T = '1' V="a > b" token=x/y=>A\n</dref >2<dref v=it's>B</Dref>`,
    [
      { t: '1', v: 'a > b', token: 'x/y=', content: 'A\n' },
      { v: "it's", content: 'B' },
    ],
  ],
  ['<dref t=1 没有写完 <dref t=2>A</dref> </dref> <dref t=3>', [{ t: '2', content: 'A' }]],
  ['<dreft=1>A</dref>', []],
])('the tags of %s', (text, tags) => {
  // `toEqual` overlooks keys that are undefined, so a bare `t` may be missing or undefined.
  expect(parseDrefTags(text)).toEqual(tags)
})

/**
 * Pictures add nothing here, so the result equals the source only when no emoji was recognised.
 */
const textOf = (nodes: MarkupNode[]): string =>
  nodes
    .map(node =>
      'text' in node ? node.text : 'url' in node ? node.url : 'children' in node ? textOf(node.children) : '',
    )
    .join('')

test('a tree holds runs, emoji and web addresses', () => {
  const text = '看[微笑]这里[不是]：https://a.example/b?c=d,e。<dref t=2 mf=14>A<b>[赞]</dref>'
  expect(parse(text).children).toMatchObject([
    { text: '看' },
    { imageUrl: expect.any(String) },
    { text: '这里[不是]：' },
    { url: 'https://a.example/b?c=d,e' },
    { text: '。' },
    { attributes: { t: '2', mf: '14' }, children: [{ text: 'A<b>' }, { imageUrl: expect.any(String) }] },
  ])
  // A text that is one run has that run's attributes on the tree itself, where DrefStyledText
  // reads them.
  expect(parse('<dref cs=#FF001F>A</dref>').attributes).toEqual({ cs: '#FF001F' })
})

describe('hostile texts', () => {
  const pieces = [
    '<dref',
    '<dref>',
    '</dref>',
    '</dref',
    ' t=1',
    ' v=',
    '=',
    '"',
    "'",
    '>',
    '<',
    ' ',
    '\n',
    '[',
    ']',
    '[笑',
    'https://',
    'a',
    '!',
    '/',
  ]
  const hostile = fc.array(fc.constantFrom(...pieces), { minLength: 1, maxLength: 12 }).map(parts => parts.join(''))

  test('what is never closed stays text', () => {
    fc.assert(
      fc.property(hostile, text => {
        // Texts with a complete closing tag are thrown away, since they may hold real runs whose
        // tags would be missing from `textOf`.
        fc.pre(!/<\/dref\s*>/i.test(text))
        expect(textOf(parse(text).children)).toBe(text)
      }),
    )
  })

  test('they take time by their length', () => {
    fc.assert(
      fc.property(hostile, hostile, hostile, (first, repeated, last) => {
        // The middle part fills about 300,000 characters. Work that grew with the square of that
        // would take some 90 billion steps, far beyond the limit of 1500 ms.
        const long = first + repeated.repeat(300_000 / repeated.length) + last
        const isQuick = () => {
          const start = performance.now()
          parse(long)
          parseDrefTags(long)
          plainRunText(long)
          return performance.now() - start < 1500
        }
        // A busy machine may hold up one of them.
        expect(isQuick() || isQuick() || isQuick()).toBe(true)
      }),
      { numRuns: 40 },
    )
  }, 120_000)

  test('a name brings no markup along', () => {
    fc.assert(
      fc.property(hostile, username => {
        // The leading 甲 keeps the name from being empty, for which the line would be '' and hold
        // no tag. `toMatchObject` also compares the length of the array, so a name that closed its
        // run and opened another would fail.
        const tags = parseDrefTags(generatePositionDref({ user: { username: `甲${username}` } }))
        expect(tags).toMatchObject([{ t: '2', content: expect.stringContaining('甲') }])
      }),
    )
  })
})

// `cs` wins over the colour that `t` brings, and `mf` over the size from `f`. A size that is
// empty, no number or far too large is left out, while `bf` still makes the text bold.
test.each([
  [{ t: 1 }, { color: '#1C4781' }],
  [{ t: 1, cs: '#15161F' }, { color: '#15161F' }],
  [
    { f: '12', mf: '14' },
    { fontWeight: 'bold', fontSize: 14 },
  ],
  [
    { bf: '13', bg: '#EEEFF7' },
    { fontWeight: 'bold', fontSize: 13, backgroundColor: '#EEEFF7' },
  ],
  [{ bf: '' }, { fontWeight: 'bold' }],
  [{ f: 'a' }, {}],
  [{ f: '9000' }, {}],
])('the style of %j', (attributes, style) => {
  expect(parseStyle(attributes)).toEqual(style)
})

test('the characters of a text one by one, each with its place', () => {
  // The emoji takes place 1 among the root's children but gives no character, so `c` gets the id
  // 2_0.
  const ast = parse('<dref cs=#FF001F>ab</dref>[微笑]c')
  expect(generateTextElementsWithStyle({ ast, parentStyle: { fontSize: 14 } })).toEqual([
    { id: '0_0_0', text: 'a', style: { fontSize: 14, color: '#FF001F' } },
    { id: '0_0_1', text: 'b', style: { fontSize: 14, color: '#FF001F' } },
    { id: '2_0', text: 'c', style: { fontSize: 14 } },
  ])

  // The middle node has no attributes and ends its level, so neither `b` is reached. The level
  // around it goes on: after 0_0_0 from the inner run comes 1_0 from the outer one.
  const level = [{ type: 'text', text: 'a' }, { type: 'unknown' }, { type: 'text', text: 'b' }] as MarkupNode[]
  const foreign: MarkupNode = {
    type: 'dref',
    attributes: {},
    children: [{ type: 'dref', attributes: {}, children: level }, ...level],
  }
  expect(generateTextElementsWithStyle({ ast: foreign }).map(({ id }) => id)).toEqual(['0_0_0', '1_0'])
})

test.each([
  ['https://web.kelto.example/contact/detail/7%2B1/', true],
  ['HTTPS://WEB.kelto.example/profile/detail?a=b&dstu=7%2B1&dstu=9#top', true],
  ['http://web.kelto.example/contact/detail/7%2B1', false],
  ['https://web.kelto.example.evil.example/contact/detail/7%2B1', false],
  ['https://web.kelto.example@evil.example/contact/detail/7%2B1', false],
  ['https://web.kelto.example/contact/detail/8', false],
  ['https://web.kelto.example/contact/detail/9', false],
  ['https://web.kelto.example/contact/detail/%', false],
  ['https://web.kelto.example/contact/detail', false],
])('%s may open: %s', (address, expected) => {
  // Only the first member has a usable token: the second's is blank and the third has none.
  const tags = parseDrefTags('<dref v=7+1 token=k>A</dref><dref v=8 token="  ">B</dref><dref v=9>C</dref>')
  expect(canJumpToDrefLink(address, tags)).toBe(expected)
})

const name = (text: string) => `<dref t=2 bf=14 cs=#15161F>${text}</dref>`

// Empty entries drop out of the names, but the number shown is `cnt` as given. A custom title wins
// over the company and position. The colour `red t=1` holds a space and could bring an attribute
// along, so the primary colour replaces it.
test.each([
  [
    { cnt: 3, users: [{ username: 'A' }, null, {}, { username: 'B' }] },
    `${name('A、B')}<dref t=2  f=14 cs=#15161F>等3人</dref>`,
  ],
  [{ cnt: 3, users: [{}, { username: null }] }, ''],
  [{ user: null, users: null }, ''],
  [{ cnt: 1, users: [{ username: 'A' }] }, name('A')],
  [
    { user: { username: 'A', custom_title: '讲师', position: { color: '#999' } } },
    `${name('A')} <dref t=2 f=12 cs=#999>讲师</dref>`,
  ],
  [
    { user: { username: 'A', custom_title: '讲师', position: { compos: 'B', color: '#AD6500' } } },
    `${name('A')} <dref t=2 f=12 cs=#AD6500>讲师</dref>`,
  ],
  [
    { user: { username: 'A', position: { compos: 'B·C', judge: 1, color: 'red t=1' } } },
    `${name('A')} <dref t=2 judge=1 position_judge=0 f=12 cs=#15161F>B·C</dref>`,
  ],
])('the line of %j', (options, line) => {
  expect(generatePositionDref(options)).toBe(line)
})
