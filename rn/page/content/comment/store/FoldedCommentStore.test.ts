/*
 * Checks with stubbed requests how the folded block ends or survives when its comments are
 * deleted, and what an exit message from the page of answers does to a comment in it.
 */
import { expect, test, vi } from 'vitest'
import { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'

test('while the server has more of them, a block whose comments were deleted can be opened again', async () => {
  const ask = vi.fn(async () => ({ lst: [{ id: 1 }], more: 1 }))
  const store = new FoldedCommentStore(ask)
  await store.fetchFoldedComments({ fid: 7 })
  store.setFoldExpanded(true)
  store.list.change(list => list.splice(0).length)
  store.syncAfterMutation()
  expect([store.hasFoldComment, store.foldExpanded]).toEqual([true, false])
  await store.fetchFoldedComments({ fid: 7 })
  // Deleting left the list empty, so the fetch starts again at page 0 instead of going on to page
  // 1.
  expect(ask).toHaveBeenLastCalledWith({ fid: 7, page: 0 })
})

test('what the page of all answers leaves behind reaches a folded comment', async () => {
  const store = new FoldedCommentStore(async () => ({ lst: [{ id: 1 }, { id: 2 }] }))
  await store.fetchFoldedComments({ fid: 7 })
  store.updateCommentLv1({ comment: '{"id":"1","likes":3,"mylike":1}', lv2Cmt: [{ id: 11 }], state: 0 })
  // This text lacks its closing brace and cannot be read, so state 1 removes nothing until the
  // whole text comes below.
  store.updateCommentLv1({ comment: '{"id":2', state: 1 })
  expect(store.foldedCommentList).toEqual([{ id: 1, likes: 3, mylike: 1, cmt: [{ id: 11 }] }, { id: 2 }])
  store.updateCommentLv1({ comment: '{"id":2}', state: 1 })
  expect(store.foldedCommentList).toHaveLength(1)
})
