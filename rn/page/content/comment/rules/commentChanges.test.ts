/*
 * Checks the rules for comment lists by calling them directly on small hand-made lists, without a
 * store. The fixed cases trace single pieces of news, some of them repeated or told in the wrong
 * order. The property at the end plays random news and demands that total, counts and rows agree
 * after each step. A `seen` set has to outlive a single call, so a test makes it once and passes
 * it along.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import {
  applyExit,
  applyLike,
  applyReplyChange,
  removeComment,
  takeNewComments,
} from '@/page/content/comment/rules/commentChanges'
import { getVisibleLv2Comments } from '@/page/content/comment/rules/localReplies'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/**
 * An `n` larger than the number of replies stands for answers that are counted but not previewed.
 */
const comment = (id: number, replies: number[] = [], n = replies.length): CommentRecord => ({
  id,
  n,
  cmt: replies.map(id => ({ id })),
})

test('a comment that a later page repeats comes once; ads always pass', () => {
  const known = new Set<string>()
  const ad = { newAdStyle: {} } as unknown as CommentRecord
  expect(takeNewComments(known, [comment(1), ad, comment(1), ad])).toHaveLength(3)
  expect(takeNewComments(known, [{ id: '1' }, comment(2)])).toEqual([comment(2)])
})

test('a like reaches answers too, once, and no count falls below 0', () => {
  const list = [comment(1, [11])]
  // Liking 11 twice adds 1 once, because `mylike` is already 1 the second time. Taking back a like
  // that comment 1 never had gives max(0, 0 - 1) = 0.
  applyLike(list, '11', 1)
  applyLike(list, 11, 1)
  applyLike(list, 1, 0)
  expect(list[0]).toMatchObject({ id: 1, cmt: [{ id: 11, mylike: 1, likes: 1 }] })
  applyLike(list, 11, 0)
  expect(list[0]?.cmt?.[0]).toMatchObject({ mylike: 0, likes: 0 })
})

test('an answer stands after the one that it answers, and stays in sight', () => {
  const list = [comment(1, [11, 12, 13])]
  const seen = new Set<string>()
  const add = (id: number, cid_lv2?: number) =>
    applyReplyChange(list, { type: 1, cid_lv1: '1', cid_lv2, comment: { id } }, seen)
  // 20 goes in after 12 and its repeat is ignored. 21 answers the comment itself, so it goes
  // first. 99 is not previewed, so 22 raises only the count: 3 + 1 + 1 + 1 = 6.
  expect([add(20, 12), add(20, 12), add(21), add(22, 99)]).toEqual([1, 0, 1, 1])
  expect(list[0]?.cmt?.map(({ id }) => id)).toEqual([21, 11, 12, 20, 13])
  expect(list[0]?.n).toBe(6)
  // The newest mark wins; one put first needs none.
  expect(getVisibleLv2Comments(list[0]?.cmt).map(({ comment }) => comment.id)).toEqual([21, 11])
})

test.each([
  ['the first answer', comment(1), 0, 0],
  ['one beyond the previews', comment(1, [11], 5), 5, 0],
  ['one in sight', comment(1, [12]), 0, -1],
])('%s stays away when the news of its writing comes last', (_which, parent, n, difference) => {
  const seen = new Set<string>()
  const tell = (change: object) => applyReplyChange([parent], { cid_lv1: 1, ...change }, seen)
  // The left operand runs first, so the deletion is told first. With n = 5 it takes the count to 4
  // and the late writing gives that back: -1 + 1 = 0. With n = 0, or the answer in sight, the
  // writing is marked as counted too and adds 0.
  expect(tell({ type: 2, cid_lv2: 12 }) + tell({ type: 1, comment: { id: 12 } })).toBe(difference)
  expect([parent.n, parent.cmt?.some(({ id }) => id === 12)]).toEqual([n, false])
})

test('a closed page of answers hands its state back, or takes the comment along', () => {
  const list = [comment(1, [11], 3), comment(2)]
  expect(applyExit(list, { comment: { id: '1', mylike: 1, likes: 5 }, lv2Cmt: [{ id: 12 }] })).toBe(0)
  expect(list[0]).toMatchObject({ mylike: 1, likes: 5, cmt: [{ id: 12 }] })
  // What it does not tell has not changed.
  applyExit(list, { comment: { id: 1, likes: 6 } })
  expect(list[0]).toMatchObject({ mylike: 1, likes: 6, cmt: [{ id: 12 }] })
  // One for the comment and three for its `n`, though a single answer is previewed.
  expect(applyExit(list, { comment: { id: 1 }, state: 1 })).toBe(4)
  expect(applyExit(list, { comment: { id: 1 }, state: 1 })).toBe(0)
  expect(list).toHaveLength(1)
})

const ids = fc.integer({ min: 1, max: 4 })
const replyIds = fc.integer({ min: 11, max: 16 })
const events = fc.oneof(
  fc.record({ do: fc.constant('write' as const), parent: ids, id: replyIds }),
  fc.record({ do: fc.constant('delete' as const), parent: ids, id: replyIds }),
  fc.record({ do: fc.constant('remove' as const), parent: ids }),
)

test('counts agree after any order of news that come once or twice', () => {
  fc.assert(
    fc.property(fc.array(events, { maxLength: 30 }), fc.boolean(), (news, twice) => {
      const list = [1, 2, 3, 4].map(id => comment(id))
      const seen = new Set<string>()
      let total = 4
      for (const event of news.flatMap(event => (twice ? [event, event] : [event]))) {
        if (event.do === 'remove') total -= removeComment(list, { cids: event.parent })
        else {
          // An answer belongs to one comment, whatever its number.
          const id = event.parent * 100 + event.id
          const change = event.do === 'write' ? { type: 1, comment: { id } } : { type: 2, cid_lv2: id }
          const isThere = list.some(({ cmt }) => cmt?.some(reply => reply.id === id))
          // Deleting an answer that has no row would still lower `n`: with 211 shown and 212
          // deleted, n would be 0 beside one row. That is right for answers not previewed, but
          // this property has none.
          if (event.do === 'write' || isThere)
            total += applyReplyChange(list, { ...change, cid_lv1: event.parent }, seen)
        }
        const shown = list.reduce((sum, { cmt = [] }) => sum + 1 + cmt.length, 0)
        expect(total).toBe(shown)
        for (const { n, cmt } of list) expect(n).toBe(cmt?.length)
      }
    }),
  )
})
