/*
 * Feeds sequences of actions to the reducer, with no store, and compares the data that results.
 * The cases start from one loaded page, and cover the agreement of list and count, the closing of
 * the page, likes, and the list that has its own paging.
 */
import { expect, test } from 'vitest'
import { createAction } from '@/core/store/createReducer'
import { gossipCommentLevel2Reducer as reduce } from '@/page/content/comment/gossipPage/gossipCommentLevel2Reducer'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

type Step = [type: string, payload: unknown]

/**
 * The count is 3 with two answers listed, since n stands for all answers and not for those loaded.
 */
const first = { src_comment: { id: 1, n: 3, likes: 0 }, lst: [{ id: 2, likes: 4 }, { id: 3 }], n: 3, page: 0, more: 1 }
const load: Step = ['comment_level2_loadData', first]

/**
 * Starts from undefined, so the reducer begins with its own initial state, and applies the steps
 * in order.
 */
const after = (...steps: Step[]) =>
  steps.reduce<ReturnType<typeof reduce> | undefined>(
    (slice, [type, payload]) => reduce(slice, createAction(type)(payload)),
    undefined,
  )

const idsOf = (comments?: CommentRecord[]) => comments?.map(({ id }) => id)

// The one n is expected both on the data and on the comment above. A further page repeats id 3,
// which is dropped, and its own n of 5 wins. Ids given as text match numeric ones, and an answer
// that is already there or already gone leaves the count as it was.
test.each<[string, Step[], ids: number[], n: number]>([
  ['a further page', [['comment_level2_loadData', { lst: [{ id: 3 }, { id: 4 }], n: 5 }]], [2, 3, 4], 5],
  ['an answer', [['gossip_detail_comment_level2_publish', { comment: { id: 9 } }]], [9, 2, 3], 4],
  ['an answer that stands there', [['gossip_detail_comment_level2_publish', { comment: { id: '2' } }]], [2, 3], 3],
  ['a deleted answer', [['gossip_detail_comment_level2_delete_cmt', { cid: '2' }]], [3], 2],
  ['one that is gone already', [['gossip_detail_comment_level2_delete_cmt', { cid: 7 }]], [2, 3], 3],
  ['the comment itself deleted', [['gossip_detail_comment_level2_delete_cmt', { cid: '1' }]], [2, 3], 3],
])('%s: the answers and their number agree', (_, steps, ids, n) => {
  const data = after(load, ...steps)?.get('data')
  expect([idsOf(data?.lst), data?.n, data?.src_comment?.n]).toEqual([ids, n, n])
})

// Deleting an answer leaves the flag unset rather than false, hence undefined.
test('only the comment itself closes the page', () => {
  const deleted = (cid: number) =>
    after(load, ['gossip_detail_comment_level2_delete_cmt', { cid }])?.get('data')?.deleted
  expect([deleted(1), deleted(2)]).toEqual([true, undefined])
})

// Answer 2 goes from 4 likes to 5 or 3. Answer 3 has no likes field, which counts as 0, and taking
// one back stops at 0 instead of -1.
test.each([
  [2, 1, { mylike: 1, likes: 5 }],
  [2, 0, { mylike: 0, likes: 3 }],
  [3, 0, { mylike: 0, likes: 0 }],
  [1, 1, { mylike: 1, likes: 1 }],
])('a like of %i: %i', (cid, liked, expected) => {
  const data = after(load, ['gossip_detail_lv2_change_like', { cid, liked }])?.get('data')
  const all = [data?.src_comment, ...(data?.lst ?? [])]
  expect(all.find(comment => comment?.id === cid)).toMatchObject(expected)
  // Whoever drew the old record draws the new one.
  expect(first.lst[0]).toEqual({ id: 2, likes: 4 })
})

test('a list in a record of its own grows, and ends', () => {
  // The first step moves nextPage to 1 and more 1 keeps the list open. The second repeats 5, adds
  // 6, moves nextPage to 2, and its more of 0 ends the list.
  const more = (lst: object[], more: number): Step => ['comment_level2_loadMore', { comments: { lst, more } }]
  const slice = after(load, more([{ id: 5 }], 1), more([{ id: 5 }, { id: 6 }], 0))
  expect(idsOf(slice?.get('data')?.comments?.lst)).toEqual([5, 6])
  expect(slice?.get('loadMore')).toEqual({ nextPage: 2, finish: true, status: 'idle' })
})
