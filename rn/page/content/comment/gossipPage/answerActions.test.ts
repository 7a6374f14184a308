/*
 * Runs the actions against a real redux store with the page's reducer and a mocked request for
 * answers, to show that a count taken from a late reply does not overwrite a newer one.
 */
import { combineReducers, legacy_createStore } from 'redux'
import { expect, test, vi } from 'vitest'
import { createAction } from '@/core/store/createReducer'
import * as api from '@/page/content/comment/api/detailCommentApi'
import { answerActions } from '@/page/content/comment/gossipPage/answerActions'
import { gossipCommentLevel2Reducer } from '@/page/content/comment/gossipPage/gossipCommentLevel2Reducer'

// Page 0 sets n to 5. The second loadData notes that 5 before it first waits, then the publish
// raises n to 6. The reply still says 5, but the count has moved, so 6 is kept.
test('an answer that was written while a later page was on its way stays counted', async () => {
  const store = legacy_createStore(combineReducers({ gossip_comment_level2: gossipCommentLevel2Reducer }))
  const page = { store, react_id: '1', auth_info: { u: '1' }, req: { component: '' } }
  const { loadData } = answerActions(page as never, { gid: '7', cid: '1' } as never)
  const reply = (id: number) => ({ src_comment: { id: 1 }, lst: [{ id }], n: 5, more: true })
  vi.spyOn(api, 'fetchGossipAnswersApi').mockResolvedValueOnce(reply(2)).mockResolvedValueOnce(reply(3))
  await loadData(0)
  const asked = loadData(1)
  store.dispatch(createAction('gossip_detail_comment_level2_publish')({ comment: { id: 9 } }))
  await asked
  const { n, src_comment } = store.getState().gossip_comment_level2.get('data') ?? {}
  expect([n, src_comment?.n]).toEqual([6, 6])
})
