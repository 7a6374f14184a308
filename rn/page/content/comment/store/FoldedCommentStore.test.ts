import { expect, test, vi } from 'vitest'
import { FoldedCommentStore } from '@/page/content/comment/store/FoldedCommentStore'

test('while the server has more of them, a block whose comments were deleted can be opened again', async () => {
  const ask = vi.fn(async () => ({ lst: [{ id: 1 }], more: 1 }))
  const store = new FoldedCommentStore(ask)
  await store.fetchFoldedComments({ fid: 7 })
  store.setFoldExpanded(true)
  store.changeList(list => list.splice(0).length)
  store.syncAfterMutation()
  expect([store.hasFoldComment, store.foldExpanded]).toEqual([true, false])
  await store.fetchFoldedComments({ fid: 7 })
  expect(ask).toHaveBeenLastCalledWith({ fid: 7, page: 0 })
})
