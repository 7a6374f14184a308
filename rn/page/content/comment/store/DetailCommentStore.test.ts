/*
 * Runs the comment stores of a post, an anonymous post and a single comment against faked requests
 * and broadcasts, and compares the ids they list and the totals they show. The post's tests mostly
 * start from open(), whose replies depend on the page number, so the expected ids tell which pages
 * were asked for. Single replies are then overridden to bring failures, repeats or empty pages.
 * Totals start from the server's 5 there, and each test follows how own comments, answers and
 * deletions move them.
 */
import { startHost } from '@test/startHost'
import { expect, onTestFinished, test, vi } from 'vitest'
import * as toasts from '@/core/message/toast'
import * as detail from '@/page/content/comment/api/detailCommentApi'
import { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'
import { gossipCommentAdded, gossipRepliesClosed } from '@/page/content/comment/store/commentBroadcasts'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import * as api from '@/page/post/actions/commentApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const comments = (...ids: number[]): CommentRecord[] => ids.map(id => ({ id, n: 0 }))
const idsOf = (list: readonly CommentRecord[]) => list.map(({ id }) => id)

/** Each page has two comments of its own. */
async function open(folded_cnt = 0) {
  const ask = vi.spyOn(detail, 'fetchFeedCommentsApi').mockImplementation(async params => {
    // Page 0 brings 1 and 2, page 1 brings 101 and 102, page 3 brings 301 and 302.
    const first = Number(Object(params).page) * 100
    return { lst: comments(first + 1, first + 2), n: 5, more: true, folded_cnt }
  })
  const store = new FeedDetailCommentStore()
  // askPage calls this.ask, so setting it on the instance leads the store to the spy.
  Object.assign(store, { ask: detail.fetchFeedCommentsApi })
  return { store, ask }
}

test('a notice names its comment until one page has come', async () => {
  const { store, ask } = await open()
  ask.mockRejectedValueOnce({ msg: '服务繁忙', err_code: 30023 })
  const toast = vi.spyOn(toasts, 'toast')
  await expect(store.fetchDetailComments({ fid: 7, cid: 9 })).rejects.toBeTruthy()
  // The page itself says that the post is gone.
  expect(toast).not.toHaveBeenCalled()
  // The failed try neither used up the notice nor counted as a page: noticedFlag is set only after
  // a reply, so this call sends cid 9 and page 0 again.
  await store.fetchDetailComments({ fid: 7, cid: 9 })
  await store.fetchDetailComments({ fid: 7, cid: 9 })
  expect(ask.mock.calls.map(([params]) => params)).toMatchObject([
    { cid: 9, page: 0 },
    { cid: 9, page: 0 },
    { page: 1 },
  ])
  // toMatchObject lets extra keys pass, so the absence of cid needs its own assertion.
  expect(ask.mock.calls[2]?.[0]).not.toHaveProperty('cid')
  expect([idsOf(store.commentList), store.total]).toEqual([[1, 2, 101, 102], 5])
})

test('a later page follows the first, whatever place it names, and may leave the total out', async () => {
  const { store, ask } = await open()
  await store.fetchDetailComments({ fid: 7 })
  // Comment 2 is known already and is dropped, 3 is appended, and without n the total of 5 stays.
  ask.mockResolvedValueOnce({ lst: comments(2, 3), page: 0 })
  await store.fetchDetailComments({ fid: 7 })
  expect([idsOf(store.commentList), store.total]).toEqual([[1, 2, 3], 5])
})

test('pages of known comments, or of none, are no end', async () => {
  const { store, ask } = await open()
  await store.fetchDetailComments({ fid: 7 })
  // One fetch uses up both replies, for pages 1 and 2, finds nothing new in them and goes on to
  // page 3, which brings 301 and 302.
  for (const lst of [comments(1, 2), []]) ask.mockResolvedValueOnce({ lst, more: true })
  await store.fetchDetailComments({ fid: 7 })
  expect(idsOf(store.commentList)).toEqual([1, 2, 301, 302])

  // Unlike the single replies above, this one answers every further request, so only the store can
  // end the search.
  ask.mockResolvedValue({ lst: comments(1), more: true })
  await store.fetchDetailComments({ fid: 7 })
  // A server that only repeats itself has no more.
  expect([store.commentList.length, store.more, store.commentLoaderStatus]).toEqual([4, false, 'success'])
})

test('who comments before the first page has come still gets that page', async () => {
  const { store, ask } = await open()
  ask.mockRejectedValueOnce({ msg: '服务繁忙' })
  await expect(store.fetchDetailComments({ fid: 7 })).rejects.toBeTruthy()
  // The list is no longer empty although no page has come. fetchDetailComments therefore looks at
  // list.page too, and still asks for the first page.
  store.addMyComment({ id: 3 })
  await store.fetchDetailComments({ fid: 7 })
  expect(ask.mock.lastCall?.[0]).toMatchObject({ page: 0 })
})

test('a comment that was written while a page was on its way stays, and stays counted', async () => {
  const { store } = await open()
  for (const id of [3, 4]) {
    // Not awaited yet, so that the own comment arrives before the reply. Both replies say n is 5,
    // and the two own comments come on top, which makes 7.
    const asked = store.fetchDetailComments({ fid: 7 })
    store.addMyComment({ id })
    await asked
  }
  expect([idsOf(store.commentList), store.total]).toEqual([[4, 3, 1, 2, 101, 102], 7])
})

test('folded comments come page by page, and the block goes with the last of them', async () => {
  const { store } = await open(2)
  await store.fetchDetailComments({ fid: 7 })
  expect([store.hasFoldComment, store.foldExpanded]).toEqual([true, false])

  // Page 0 gives 20 and 21, page 1 gives 21 twice and ends the list. Three fetches, two of them at
  // once, may cost only two requests.
  const ask = vi.fn(async ({ page }: { page: number }) => ({ lst: comments(20 + page, 21), more: page < 1 }))
  Object.assign(store.foldStore, { ask })
  await Promise.all([store.fetchFoldedComments({ fid: 7 }), store.fetchFoldedComments({ fid: 7 })])
  await store.fetchFoldedComments({ fid: 7 })
  expect([idsOf(store.foldedCommentList), ask.mock.calls.length]).toEqual([[20, 21], 2])

  vi.spyOn(api, 'delCmtApi').mockResolvedValue({} as never)
  // Neither 20 nor 21 is in the main list, yet each deletion lowers the shared total: 5, 4, 3.
  await store.deleteComment({ cids: 20, isFoldedComment: true })
  await store.deleteComment({ cids: 21, isFoldedComment: true })
  expect([store.total, store.hasFoldComment, store.foldStore.foldedLoadMoreStatus]).toEqual([3, false, 'init'])
})

test('news of answers count once, wherever their comment stands', async () => {
  const { store } = await open()
  await store.fetchDetailComments({ fid: 7 })
  const written = { type: 1, cid_lv1: 1, comment: { id: 11 } }
  store.updateCommentLv2(written)
  store.updateCommentLv2(written)
  // Comment 99 is in neither list, so its answer is not counted: only the first of the three calls
  // adds one, 5 to 6.
  store.updateCommentLv2({ ...written, cid_lv1: 99, comment: { id: 12 } })
  expect(store.total).toBe(6)
  // State 1 takes the comment away together with its one answer, so the total falls by two, from 6
  // to 4.
  store.updateCommentLv1({ comment: { id: 1 }, state: 1 })
  expect([store.total, idsOf(store.commentList)]).toEqual([4, [2]])
})

test('a comment in the main list and in the folded block shows its answers in both, and counts them once', async () => {
  const { store } = await open(1)
  await store.fetchDetailComments({ fid: 7 })
  Object.assign(store.foldStore, { ask: async () => ({ lst: comments(1) }) })
  await store.fetchFoldedComments({ fid: 7 })
  const answers = () => [store.commentList, store.foldedCommentList].map(([first]) => idsOf(first?.cmt ?? []))
  for (const id of [11, 12]) store.updateCommentLv2({ type: 1, cid_lv1: 1, comment: { id }, is_fold_page: 1 })
  // Each change touches both lists but counts once: 5 and two answers make 7, less this one 6.
  store.updateCommentLv2({ type: 2, cid_lv1: 1, cid_lv2: 11 })
  expect([answers(), store.total]).toEqual([[[12], [12]], 6])
})

test('an answer to an anonymous post tells its author, who cannot bring markup along', () => {
  const store = new GossipDetailCommentStore()
  store.addMyComment({ id: 1 })
  store.updateCommentLv2({ type: 1, cid_lv1: 1, comment: { id: 11, rt: '是', u: { name: '<dref t=1 v=x>' } } })
  const text = store.commentList[0]?.cmt?.[0]?.rt
  expect(text).toMatch(/^<dref t=2 mf=14 cs=#15161f>.*：<\/dref>是$/)
  // The pattern's .* would also accept markup inside the name, so the opening tags are counted as
  // well.
  expect(text?.match(/<dref/g)).toHaveLength(1)
})

test('comments from other pages reach an open anonymous post', async () => {
  startHost()
  const store = new GossipDetailCommentStore()
  onTestFinished(store.listen('7'))
  for (const [gid, id] of [
    [8, 3],
    [7, 1],
    [7, 1],
    [7, 2],
  ] as const)
    gossipCommentAdded.send({ gid, comment: { id } })
  // Post 8 is ignored and the repeated comment 1 counts once, so the total reaches 2 before this
  // closing makes it 1.
  gossipRepliesClosed.send({ gid: 7, comment: '{"id":1}', state: 1 })
  await expect.poll(() => [idsOf(store.commentList), store.total]).toEqual([[2], 1])
})

test.each([
  ['a record', (comment: object) => comment],
  ['its text', JSON.stringify],
])('a comment that other pages tell of as %s comes, changes and goes', async (_form, pack) => {
  const host = startHost()
  const store = new FeedDetailCommentStore()
  onTestFinished(store.listen('7'))
  const tell = (tag: string, comment: object, state = 0) =>
    host.raise('action.to.webview', {
      action: 'broadcast_to_content',
      data: { tag, fid: '7', comment: pack(comment), state },
    })
  tell('feed_comment_add', { id: 1, t: '是' })
  tell('feed_comment_lv1_changed', { id: 1, likes: 3, mylike: 1 })
  // The change has to be seen before the removal is told, or the poll could miss it. The text from
  // the first message must survive the second.
  await expect.poll(() => store.commentList).toMatchObject([{ t: '是', likes: 3, mylike: 1 }])
  tell('feed_comment_lv1_changed', { id: 1 }, 1)
  await expect.poll(() => [store.commentList, store.total]).toEqual([[], 0])
})

test('the page of one comment: its answers, a like, and what went', async () => {
  vi.spyOn(api, 'getLv2CmtsApi').mockResolvedValue({
    comments: { src_comment: { id: 1 }, lst: comments(11, 12), n: 2, more: false },
  })
  vi.spyOn(api, 'likeCmtApi').mockResolvedValue({} as never)
  vi.spyOn(api, 'delCmtApi').mockResolvedValue({} as never)
  const store = new CommentLv2Store()
  // The text holds a JSON string and not a record, so srcPingArgs stays empty.
  store.initFromRoute({ component: 'CommentLevel2Page', query: { fid: '7', cid: '1', srcPingArgs: '"feed"' } })
  expect(store.srcPingArgs).toEqual({})
  await store.fetchComments()
  expect([store.loaderStatus, store.loadMoreStatus, store.total]).toEqual(['success', 'empty', 2])

  await store.likeComment({ cid: 1, like: 1 })
  await store.likeComment({ cid: 12, like: 1 })
  expect([store.srcComment?.likes, store.commentList[1]?.likes]).toEqual([1, 1])

  expect(await store.deleteComment({ cids: '12' })).toEqual({ srcCommentDeleted: false })
  // Comes after the answer's deletion because srcCommentDeleted is not set back. The answers and
  // their total stay untouched.
  expect(await store.deleteComment({ cids: 1 })).toEqual({ srcCommentDeleted: true })
  expect([idsOf(store.commentList), store.total]).toEqual([[11], 1])

  // Another page wrote an answer and deleted it, and is heard backwards.
  store.updateAnswers({ type: 2, cid_lv1: 1, cid_lv2: 13 })
  // The deletion found no 13 to remove, so the total stayed at 1, but it marked the id as known.
  // The late news of its writing therefore adds nothing.
  store.updateAnswers({ type: 1, cid_lv1: 1, comment: { id: 13 } })
  expect([idsOf(store.commentList), store.total]).toEqual([[11], 1])
})
