/*
 * Checks the rows that detailRows builds from plain objects in place of stores. With six comments
 * the flow guide stands last, so it takes a seventh, or an unfolded one, for hasCommentBelowGuides
 * to answer true; an ad does not count.
 */
import { expect, test } from 'vitest'
import { detailRows, hasCommentBelowGuides, keyOfRow } from '@/page/content/feed/detail/comments/detailRows'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const six: CommentRecord[] = [1, 2, 3, 4, 5, 6].map(id => ({ id }))
const ad: CommentRecord = { id: 'ad', newAdStyle: {} }
const folded = { hasFoldComment: true, foldExpanded: true, foldedCommentList: [{ id: 8 }] }

test.each<[string, CommentRecord[], object, boolean]>([
  ['a comment', [...six, { id: 7 }], {}, true],
  ['nothing', six, {}, false],
  ['an ad', [ad, ...six, ad], {}, false],
  ['a folded comment', six, folded, true],
])('what stands below the guides among comments: %s', (_, commentList, rest, isComment) => {
  const comments = { more: false, hasFoldComment: false, foldExpanded: false, foldedCommentList: [] }
  const { data } = detailRows(
    { guideComments: [], flowGuideComments: ['怎么看？'] },
    { ...comments, commentList, ...rest },
  )
  expect(hasCommentBelowGuides(data)).toBe(isComment)
})

test('a comment that is folded away and stands above too is drawn once', () => {
  const { data } = detailRows(
    { guideComments: [], flowGuideComments: [] },
    { ...folded, more: false, commentList: [{ id: 7 }], foldedCommentList: [{ id: '7' }, { id: 8 }] },
  )
  // Id 7 is a number in one list and a string in the other. keyOfRow makes '7' of both, so the
  // folded copy drops out.
  expect(data.map(keyOfRow)).toEqual(['7', 'fold entry', '8'])
})
