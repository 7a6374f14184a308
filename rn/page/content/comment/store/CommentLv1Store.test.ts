/*
 * Drives the store as its page would, with the server calls replaced by spies. Nearly all tests
 * start from `open`, which gives the store post 7 and a first page, and then act through its
 * methods or through `tell`, which hands it a message as the host does. What they compare is
 * mostly the order of ids together with the total, since a rule that moves one without the other
 * is the usual way to break this code.
 */
import { expect, test, vi } from 'vitest'
import * as storage from '@/core/storage/hostStorage'
import { CommentLv1Store } from '@/page/content/comment/store/CommentLv1Store'
import * as api from '@/page/post/actions/commentApi'
import { FeedActions } from '@/page/post/actions/FeedActions'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const comments = (...ids: number[]): CommentRecord[] => ids.map(id => ({ id, n: 0, likes: 0 }))

/**
 * `n` is both the count on the post and the total that the first page tells; `ids` are the
 * comments on that page. Without ids the page is empty and announces no further one.
 */
async function open(n = 5, ...ids: number[]) {
  const store = new CommentLv1Store()
  store.initFromRoute({
    component: 'CommentLevel1Page',
    query: { id: '7' },
    data: { feed: { id: 7, common: { action_bar: { comment_cnt: n } } } },
  })
  // Answers one request only: a test that loads another page has to queue its reply first.
  vi.spyOn(api, 'fetchDetailCommentsApi').mockResolvedValueOnce({ lst: comments(...ids), more: ids.length > 0, n })
  await store.fetchComments()
  return store
}
const idsOf = ({ commentList }: CommentLv1Store) => commentList.map(({ id }) => id)

test('pages follow one another, and no comment comes twice', async () => {
  const store = await open(5, 1, 2, 1)
  expect(idsOf(store)).toEqual([1, 2])
  const ask = vi.spyOn(api, 'fetchDetailCommentsApi').mockRejectedValueOnce({ msg: '服务繁忙' })
  await store.loadMoreComments()
  expect(store.loadMoreStatus).toBe('error')
  // The retry after the failure brings 2 again, which is dropped as known, and 3, which is new.
  // The total follows the newer number of the page, 6.
  ask.mockResolvedValueOnce({ lst: comments(2, 3), more: true, n: 6 })
  await store.loadMoreComments()
  expect([idsOf(store), store.total]).toEqual([[1, 2, 3], 6])
  // `more` is still true here, but a later page without a single new comment ends the list all the
  // same.
  ask.mockResolvedValueOnce({ lst: [], more: true, n: 6 })
  await store.loadMoreComments()
  expect(store.loadMoreStatus).toBe('empty')
})

test('where nothing was asked for yet, the end of the list loads the first page', async () => {
  const store = new CommentLv1Store()
  // The list's `page` starts at -1, so the next one to ask for is -1 + 1 = 0, the first.
  vi.spyOn(api, 'fetchDetailCommentsApi').mockResolvedValueOnce({ lst: comments(1), n: 1 })
  await store.loadMoreComments()
  expect(idsOf(store)).toEqual([1])
})

test('a comment that was written while a later page was on its way stays counted', async () => {
  const store = await open(5, 1)
  vi.spyOn(api, 'fetchDetailCommentsApi').mockResolvedValueOnce({ lst: comments(2), more: true, n: 5 })
  // Not awaited yet, so the comment is added between request and reply. That makes the total 6,
  // which differs from the 5 noted when the page was asked for, and the page's own 5 is therefore
  // not taken over.
  const asked = store.loadMoreComments()
  store.addMyComment({ id: 3 })
  await asked
  expect([idsOf(store), store.total]).toEqual([[3, 1, 2], 6])
})

test('a like waits for the server; a comment that failed to go stays', async () => {
  const store = await open(5, 1, 2)
  vi.spyOn(api, 'likeCmtApi')
    .mockRejectedValueOnce({ msg: '不行' })
    .mockResolvedValue({} as never)
  // The failure reaches the caller, and the count must not have moved: a like is shown only once
  // the server has accepted it.
  await expect(store.likeComment({ cid: 2, like: 1 })).rejects.toEqual({ msg: '不行' })
  expect(store.commentList[1]?.likes).toBe(0)
  await store.likeComment({ cid: 2, like: 1 })
  expect(store.commentList[1]).toMatchObject({ likes: 1, mylike: 1 })

  vi.spyOn(api, 'delCmtApi')
    .mockRejectedValueOnce({ msg: '不行' })
    .mockResolvedValue({} as never)
  await expect(store.deleteComment({ cids: 1 })).rejects.toBeTruthy()
  expect(idsOf(store)).toEqual([1, 2])
  await store.deleteComment({ cids: '1' })
  expect([idsOf(store), store.total]).toEqual([[2], 4])
})

/**
 * `fields` come after the default `fid`, so a test can name another post. The id is a string here
 * and a number in the post; both have to match.
 */
const tell = (store: CommentLv1Store, tag: string, fields: object) =>
  store.actionToWebviewHandler({ data: { tag, fid: '7', ...fields } })

test('other pages keep the list in step, once for each of their news', async () => {
  const store = await open(5, 1, 2)
  const answer = { type: 1, cid_lv1: '1', comment: JSON.stringify({ id: 11, t: '是' }) }
  tell(store, 'feed_comment_lv2_changed', answer)
  // Of these four messages just the first may count: the second repeats it, the third belongs to
  // post 8, and the last holds a comment that cannot be parsed. So the total goes from 5 to 6, not
  // further.
  tell(store, 'feed_comment_lv2_changed', answer)
  tell(store, 'feed_comment_lv2_changed', { ...answer, fid: 8 })
  tell(store, 'feed_comment_lv2_changed', { ...answer, comment: 'broken {' })
  expect(store.commentList[0]).toMatchObject({ n: 1, cmt: [{ id: 11, unread_sign: 1 }] })
  expect(store.total).toBe(6)

  // State 1 takes the comment and the one answer it has gained: 6 - (1 + 1) = 4.
  tell(store, 'feed_comment_lv2_exit', { comment: JSON.stringify({ id: 1 }), state: 1 })
  expect([idsOf(store), store.total]).toEqual([[2], 4])

  tell(store, 'feed_action_changed', { praise_count: 9 })
  store.updateFeedCmtCount(4)
  expect(store.headerData.feed?.common?.action_bar).toMatchObject({ like_cnt: 9, comment_cnt: 4 })
})

test('a comment written and deleted elsewhere stays away, whichever news comes first', async () => {
  const store = await open(5, 1)
  const comment = { id: 9, t: '手滑了' }
  // There is no comment 9 to take out, so the total stays at 5. Its id has to be remembered
  // nevertheless, or the late news of its writing would bring it back.
  tell(store, 'feed_comment_lv1_changed', { type: 2, cid: 9 })
  tell(store, 'feed_comment_add', { comment })
  expect([idsOf(store), store.total]).toEqual([[1], 5])
})

test('a store that listens hears what cards tell', async () => {
  const store = await open()
  const stop = store.listen()
  FeedActions.broadcastFeedActionChanged({ fid: 7, like_cnt: 3 })
  // Polls, because the change need not have arrived when the broadcast call returns.
  await vi.waitFor(() => expect(store.headerData.feed?.common?.action_bar?.like_cnt).toBe(3))
  stop()
})

test('what the member writes comes first, and is lit until it is read', async () => {
  const store = await open(5, 1)
  store.addMyComment({ id: 9, t: '我的' })
  expect(store.commentList[0]).toMatchObject({ id: 9, unread_sign: 1 })
  store.setCommentUnreadSign(0)
  expect([store.commentList[0]?.unread_sign, store.total]).toEqual([0, 6])
})

test('who may only look opens no input', async () => {
  const store = await open()
  expect(store.openKeyboardPanel('text')).toBe(true)
  vi.spyOn(api, 'fetchDetailHeaderApi').mockResolvedValueOnce({ feed: { id: 7 }, is_general_circle_glanced: true })
  await store.getDetailHeader()
  // Closes the panel opened above. Otherwise the final 'none' could not show that the second
  // attempt was refused.
  store.changeKeyboardPanelVisible('none')
  expect([store.openKeyboardPanel('text'), store.keyboardPanelVisible]).toEqual([false, 'none'])
})

test('a disputed comment is answered under the real name, and the next one as before', async () => {
  const store = await open()
  store.setUserNames([{ username_type: 1, is_default: 1 }, { username_type: 6 }])
  store.setReplyData({ id: 1, is_company_complaint: 1 })
  // While the disputed comment is being answered, only the name of type 6 is offered and it is the
  // current one. Dropping the target brings back both names and the earlier choice, type 1.
  expect([store.offeredUserNames.length, store.currentUserType]).toEqual([1, 6])
  store.setReplyData(null)
  expect([store.offeredUserNames.length, store.currentUserType]).toEqual([2, 1])
})

test('only news of the member themself ask for their names anew', async () => {
  const store = await open()
  // Replaced on the instance, which works because `renewNames` looks the method up on `this` when
  // it runs.
  const renew = vi.spyOn(store, 'loadUserNames').mockResolvedValue()
  vi.useFakeTimers()
  tell(store, 'feed_action_changed', {})
  await vi.advanceTimersByTimeAsync(1500)
  expect(renew).not.toHaveBeenCalled()
  // The host sends some events without anything.
  store.actionToWebviewHandler(null)
  store.actionToWebviewHandler({ action: 'User_Info_Changed' })
  await vi.advanceTimersByTimeAsync(1500)
  expect(renew).toHaveBeenCalledOnce()
})

test('names that the host no longer has are kept', async () => {
  const store = await open()
  await store.loadUserNames()
  const names = store.commentUserNames
  expect(names.length).toBeGreaterThan(1)
  vi.spyOn(storage, 'getJson').mockResolvedValue(null)
  vi.spyOn(storage, 'getCache').mockResolvedValue(null)
  await store.renewNames()
  // `toBe` asks for the very same array: empty storage must not even replace the names with an
  // equal copy.
  expect(store.commentUserNames).toBe(names)
})
