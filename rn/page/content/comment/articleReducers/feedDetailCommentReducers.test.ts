/*
 * Runs the handlers inside a real reducer, as a page does, and checks the comments that result
 * together with the count in the post above. Each case hands its starting comments and a row of
 * actions to one helper, which applies them in order and also makes sure that the starting
 * comments were not written to. Ids appear now as numbers, now as strings, and have to match
 * either way. Several cases send the same action twice, to show whether a repeat counts again.
 */
import { expect, test } from 'vitest'
import { createReducer } from '@/core/store/createReducer'
import type { CommentData } from '@/page/content/comment/articleReducers/CommentData'
import { feedDetailCommentReducers } from '@/page/content/comment/articleReducers/feedDetailCommentReducers'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Page = {
  comment_data: CommentData | undefined
  header_data: { feed?: FeedItem }
  own: number
}

/**
 * Shared by the cases: were a count written into this object in place, the 4 of the second page
 * would remain, and the check after it, which brings no reply, would not find 5.
 */
const feed = { common: { action_bar: { comment_cnt: 5 } } }
const comment = (id: number, more: Partial<CommentRecord> = {}): CommentRecord => ({ id, ...more })

/** What the actions make of a page with these comments. */
function after(comment_data: CommentData | undefined, ...actions: [type: string, payload?: unknown][]) {
  const page = createReducer({ comment_data, header_data: { feed }, own: 0 } as Page, {
    ...feedDetailCommentReducers,
    // The spread handlers have to fit beside this one, in a state with more fields than they know.
    own_action: slice => slice.set('own', 1),
  })
  const before = JSON.stringify(comment_data)
  // Called without a state, the reducer starts from the page above; each action then gets the
  // slice that the one before it left.
  const end = actions.reduce((slice, [type, payload]) => page(slice, { type, payload }), page(undefined, { type: '' }))
  // A view may still hold the state before.
  expect(JSON.stringify(comment_data)).toBe(before)
  return { data: end.get('comment_data'), count: end.get('header_data').feed?.common?.action_bar?.comment_cnt }
}

const ids = (list: CommentRecord[] = []) => list.map(({ id }) => id)

test('pages of comments follow one another, and the post above counts them', () => {
  const first = { lst: [comment(1), comment(2)], n: 5, page: 0, more: 1 }
  // Overlaps the first page: 2 and '1' are dropped as known, and 3 alone is added.
  const second = { lst: [comment(2), { id: '1' }, comment(3)], n: 4, page: 1, more: 0 }
  expect(after(undefined, ['feed_detail_comment_list', first])).toEqual({ data: first, count: 5 })
  // The reply has no hot_n, so the 7 stays, while n, page and more are taken from the reply.
  const { data, count } = after({ ...first, hot_n: 7 }, ['feed_detail_comment_list', second])
  expect([ids(data?.lst), data?.n, data?.page, data?.more, data?.hot_n, count]).toEqual([[1, 2, 3], 4, 1, 0, 7, 4])
  // A request that was given up answers nothing.
  expect(after(first, ['feed_detail_comment_list'])).toEqual({ data: first, count: 5 })
})

test('an own comment stands first and lit, once', () => {
  const add: [string, CommentRecord] = ['feed_detail_add_my_comment', comment(9)]
  const lit = { id: 9, unread_sign: 1 }
  expect(after({ lst: [comment(1)], n: 5 }, add, add).data).toMatchObject({ lst: [lit, { id: 1 }], n: 5, hot_n: 0 })
  // With nothing loaded there is no total to keep, so n starts at 1 for the comment itself.
  expect(after(undefined, add).data).toEqual({ hot_lst: [], hot_n: 0, lst: [lit], more: 0, n: 1, page: 0 })
})

test('a like shows in both lists, counted from the row that was tapped', () => {
  // Comment 1 has different likes in the two lists. Row 0 finds it in hot_lst: 3 + 1 = 4. Row 1
  // finds it in lst: 8 + 1 = 9. Row 5 is in neither, so the first match, the hot one, is used: 3 -
  // 1 = 2.
  const lists = { lst: [comment(2), comment(1, { likes: 8 })], hot_lst: [comment(1, { likes: 3 })] }
  const likeAt = (idx: number, liked = 1) => {
    const { data } = after(lists, ['feed_detail_lv1_change_like', { cid: '1', idx, liked }])
    return [data?.lst?.[1], data?.hot_lst?.[0]].map(comment => [comment?.likes, comment?.mylike])
  }
  expect(likeAt(0)).toEqual(Array(2).fill([4, 1]))
  expect(likeAt(1)).toEqual(Array(2).fill([9, 1]))
  expect(likeAt(5, 0)).toEqual(Array(2).fill([2, 0]))
  const none = after({ lst: [comment(1)] }, ['feed_detail_lv1_change_like', { cid: 1, idx: 0, liked: 0 }])
  expect(none.data?.lst?.[0]?.likes).toBe(0)
})

test('a deleted comment counts once here, and with its answers when another page says so', () => {
  const lists = { lst: [comment(1, { n: 2 }), comment(2)], n: 6, hot_lst: [comment(1)], hot_n: 1 }
  const deleted = after(lists, ['feed_detail_delete_comment', { comment_id: '1' }]).data
  expect(deleted).toEqual({ lst: [comment(2)], n: 5, hot_lst: [], hot_n: 0 })
  const withoutHot = after({ lst: [comment(1)], n: 1 }, ['feed_detail_delete_comment', { comment_id: 1 }]).data
  // A hot list that was missing stays undefined, as does its count, and toEqual takes undefined
  // fields as absent.
  expect(withoutHot).toEqual({ lst: [], n: 0 })

  const update = (comment: unknown, state = 0) =>
    after(lists, ['feed_detail_comment_lv1_update', { comment, state }]).data
  // The news comes as JSON text here. From 6 go the comment and its two answers, which leaves 3.
  expect(update('{"id":"1"}', 1)).toMatchObject({ lst: [comment(2)], n: 3, hot_n: 1 })
  expect(update({ id: 2, likes: 4, mylike: 1 })?.lst?.[1]).toEqual({ id: 2, likes: 4, mylike: 1 })
  expect(update('{"id":')).toEqual(lists)
  expect(update({ id: 7 }, 1)).toEqual(lists)
})

test('an answer is counted once in both lists, whether its comment is loaded or not', () => {
  const lists = { lst: [comment(1, { n: 1, cmt: [comment(11)] })], n: 2, hot_lst: [comment(5)], hot_n: 1 }
  const news = (type: number, cid_lv1: number, id: number): [string, object] => [
    'feed_detail_comment_lv2_update',
    { type, cid_lv1, cid_lv2: type === 2 ? id : undefined, comment: `{"id":${id}}` },
  ]
  // The repeat of 12 and the unknown type 3 are passed over. Answer 80 belongs to a comment that
  // is not loaded, yet it raises both totals: n goes from 2 to 4, hot_n from 1 to 3.
  const written = after(lists, news(1, 1, 12), news(1, 1, 12), news(1, 8, 80), news(3, 1, 13)).data
  expect(written).toMatchObject({ lst: [{ n: 2, cmt: [{ id: 12 }, { id: 11 }] }], n: 4, hot_n: 3 })
  // Three different deletions would take n from 2 to -1 and hot_n from 1 to -1 or lower; both stop
  // at 0.
  const deleted = after(lists, news(2, 1, 11), news(2, 1, 11), news(2, 8, 80), news(2, 8, 81)).data
  expect(deleted).toMatchObject({ lst: [{ n: 0, cmt: [] }], n: 0, hot_n: 0 })
  // The news that it was written may come last.
  expect(after(lists, news(2, 1, 11), news(1, 1, 11)).data).toMatchObject({ lst: [{ n: 0, cmt: [] }], n: 1 })
})

test('comments are folded away and come back', () => {
  const foldOne: [string, object] = ['feed_detail_fold_comment', { comment_id: '1', fid: 30 }]
  const back: [string, object] = ['feed_detail_unfold_comment', { comment: comment(1) }]
  const lists = { lst: [comment(1)], hot_lst: [comment(1)] }
  const target = 'vornkelto://low_quality_cmt_list?fid=30'
  expect(after(lists, foldOne, foldOne).data).toEqual({
    lst: [comment(1, { fold: 1 })],
    hot_lst: [comment(1, { fold: 1 })],
    low_quality_cmt: { number: 2, target },
  })
  // The second return finds the number at 0 and leaves it there.
  expect(after(lists, foldOne, back, back).data).toMatchObject({ lst: [{ fold: 0 }], low_quality_cmt: { number: 0 } })
  expect(ids(after({ lst: [comment(2)] }, back).data?.lst)).toEqual([2, 1])
  // A page with a total but no list counts as not loaded for both actions.
  expect(after({ n: 1 }, foldOne, back).data).toEqual({ n: 1 })
  const count: [string, object] = ['feed_detail_change_comment_fold_data', { low_quality_cnt: 6 }]
  expect(after(lists, foldOne, count).data?.low_quality_cmt).toEqual({ number: 6, target })
})

// The first two handlers can start from nothing, so they are skipped by their place in the object:
// a new handler put before them would shift what is checked here.
test.each(Object.keys(feedDetailCommentReducers).slice(2))('%s waits for comments', type => {
  expect(after(undefined, [type, { comment_id: 1, comment: comment(1), type: 1 }]).data).toBeUndefined()
})
