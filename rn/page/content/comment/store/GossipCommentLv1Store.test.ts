/*
 * Drives the store behind the panel of an anonymous post with stubbed requests, first by handing
 * messages straight to it and then through real broadcasts. The tests build on what open prepares:
 * post 7 with one loaded comment and a total of 3.
 */
import { expect, test, vi } from 'vitest'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import * as detail from '@/page/content/comment/api/detailCommentApi'
import { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import * as headers from '@/page/content/gossip/api/getDetailHeaderApi'
import * as requests from '@/page/content/gossip/api/gossipRequests'

/**
 * The given fields override those of the post, which is how a test opens a disputed one.
 */
async function open(fields: object = {}) {
  const store = new GossipCommentLv1Store()
  store.initFromRoute({ component: '', query: { id: '7' }, data: { gossip: { id: 7, cmts: 3, ...fields } } })
  vi.spyOn(detail, 'fetchGossipCommentsApi').mockResolvedValue({ lst: [{ id: 1, n: 0 }], n: 3 })
  await store.fetchComments()
  return store
}

test('an answer elsewhere and new counts reach the panel, those of other posts do not', async () => {
  const store = await open()
  const answer = { tag: 'gossip_comment_lv2_changed', type: 1, cid_lv1: '1', comment: '{"id":11}' }
  // The first message is for post 8 and the third repeats answer 11, so one of the three counts:
  // the total goes from 3 to 4, and n from 0 to 1.
  for (const gid of [8, '7', '7']) store.actionToWebviewHandler({ data: { ...answer, gid } })
  store.actionToWebviewHandler({ data: { tag: 'gossip_action_changed', id: '7', cmts: 4 } })
  store.actionToWebviewHandler({ data: { tag: 'gossip_action_changed', id: 8, cmts: 9 } })
  expect([store.total, store.commentList[0]?.n, store.headerData.gossip?.cmts]).toEqual([4, 1, 4])
})

test('news of the post are heard from senders of every group', async () => {
  const store = await open()
  const stop = store.listen()
  // The comment events are declared for broadcast_to_gossip, yet this sender uses
  // broadcast_to_content, so the tag has to be enough for the store to hear them.
  const tell = (data: object) => sendNativeBroadcast('broadcast_to_webview', { action: 'broadcast_to_content', data })
  tell({ tag: 'gossip_action_changed', id: 7, cmts: 4 })
  tell({ tag: 'gossip_comment_lv2_changed', gid: 7, type: 1, cid_lv1: 1, comment: '{"id":11}' })
  // Broadcasts arrive some time after they are sent, hence the polling before the next one goes
  // out.
  await expect.poll(() => [store.headerData.gossip?.cmts, store.total]).toEqual([4, 4])
  tell({ tag: 'gossip_comment_lv2_exit', gid: 7, state: 1, comment: '{"id":1}' })
  await expect.poll(() => store.commentList).toEqual([])
  stop()
})

test('under a disputed post only the real name is offered, and no other can be chosen', async () => {
  const store = await open({ is_company_complaint: 1 })
  const names = [
    { username_type: 1, is_default: 1, idx: 0 },
    { username_type: 6, idx: 1 },
  ]
  store.setUserNames(names)
  store.changeUserNames({ idx: 1 })
  // The default entry has type 1, but type 6 is in force. The list keeps both entries as they were
  // given.
  expect([store.currentUserType, store.commentUserNames]).toEqual([6, names])
})

test('a post that was followed stays so when its header comes meanwhile', async () => {
  const store = await open()
  vi.spyOn(headers, 'getDetailHeaderApi').mockResolvedValue({ gossip: { id: 7, followed: 0 } })
  // The follow request is replaced by a header request, so headerData gets a new record with
  // followed at 0 before followPost goes on. Writing to the earlier record would leave 0 here.
  vi.spyOn(requests, 'followGossipApi').mockImplementation(store.getDetailHeader as never)
  await store.followPost(1)
  expect(store.headerData.gossip?.followed).toBe(1)
})
