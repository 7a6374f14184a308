/*
 * Writes rows as single letters, capitals for comments and small letters for other rows, so that
 * each case reads as the string that should come out.
 */
import { expect, test } from 'vitest'
import { buildCommentSection } from '@/page/content/comment/rules/commentSection'

const build = (comments: string, slots: [row: string, after: number][], trailing = '') => {
  const section = buildCommentSection({
    comments: [...comments],
    slots: slots.map(([row, afterCommentCount]) => ({ row, afterCommentCount })),
    trailingRows: [...trailing],
    isComment: row => row === row.toUpperCase(),
  })
  return [section.data.join(''), section.commentCount, section.commentIndexByRowIndex]
}

// Slots at 6, -1 and 1.5 never equal the running count of 0, 1 or 2, so q, p and o are left out. A
// plain row such as `a` does not raise that count.
test.each<[string, [string, number][], string, unknown[]]>([
  ['', [['s', 0]], 't', ['st', 0, [null, null]]],
  [
    'AB',
    [
      ['s', 1],
      ['r', 1],
      ['q', 6],
      ['p', -1],
      ['o', 1.5],
    ],
    '',
    ['AsrB', 2, [0, null, null, 1]],
  ],
  ['AaB', [['s', 2]], '', ['AaBs', 2, [0, null, 1, null]]],
])('%s with %j and then "%s"', (comments, slots, trailing, section) => {
  expect(build(comments, slots, trailing)).toEqual(section)
})
