/*
 * Renders a comment with real stores on a test page and follows its taps to the host: to the page
 * of answers, to the author's page and to the marking of a comment as unwanted. The stores are
 * filled by hand, so a test decides when the post is known.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { runInAction } from 'mobx'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { FeedCommentItem } from '@/page/content/comment/row/FeedCommentItem'
import { commentUnwilled } from '@/page/content/comment/row/parts/unwillComment'
import { FeedDetailCommentStore } from '@/page/content/comment/store/FeedDetailCommentStore'
import { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/**
 * n is 3 though only one answer is loaded, so the link to all three shows.
 */
const comment: CommentRecord = { id: 8, t: '先把目标写下来。', n: 3, cmt: [{ id: 81, t: '同意。' }] }

test('a comment that came before its post knows the post as soon as that is there', async () => {
  const detailStore = new FeedDetailStore()
  const page = await openPage(
    <FeedCommentItem data={comment} detailStore={detailStore} commentStore={new FeedDetailCommentStore()} />,
  )
  expect(page.queryByLabelText('分享评论')).toBeNull()
  const feed = { id: 5, style1: {} }
  // The action changes the store in one step, and act lets the observing row render before the
  // next line looks at it.
  act(() => runInAction(() => (detailStore.headerData = { feed })))
  // One icon belongs to the comment, the other to its answer.
  expect(page.getAllByLabelText('分享评论')).toHaveLength(2)
  fireEvent.click(page.getByText('查看全部3条回复'))
  await expect.poll(() => page.host.pages.front?.req.data).toMatchObject({ feed_card: feed })
})

test('what stands under a name leads where the name does', async () => {
  // compos is the line drawn under the name.
  const data = { ...comment, u: { id: 1002, ktid: '1002', name: '盐粒音画', compos: '营销号' } }
  const page = await openPage(
    <FeedCommentItem data={data} detailStore={new FeedDetailStore()} commentStore={new FeedDetailCommentStore()} />,
  )
  const open = vi.spyOn(NativeModules.KeltoNative, 'open_web').mockReturnValue(undefined)
  for (const words of ['盐粒音画', '营销号']) {
    fireEvent.click(page.getByText(words))
    // Moves the clock on, so that the second tap is not taken for a repeat of the first.
    passTime(1000)
  }
  const account = [expect.stringContaining('ads/marketing_center?org_id=1002'), '营销号', false, null]
  // Two equal calls: both words open the same address with the same title.
  expect(open.mock.calls).toEqual([account, account])
})

// The last column lists the broadcasts: one call with the ids of post and comment, or none for an
// answer.
test.each([
  ['a comment', /先把目标写下来/, '作者踩过的评论，默认排序沉底', [[{ fid: 5, cid: 8 }]]],
  ['an answer', /同意/, '踩过的评论将减少曝光', []],
])('the author of the post thinks little of %s', async (_what, text, said, told) => {
  const heard = vi.fn()
  onTestFinished(commentUnwilled.hear(heard))
  const detailStore = Object.assign(new FeedDetailStore(), { headerData: { feed: { id: 5 } } })
  const options = [{ text: '不友善评论' }]
  // The answer needs options of its own, as the menu is built from the comment that was pressed.
  const data = { ...comment, options, cmt: [{ id: 81, t: '同意。', options }] }
  const page = await openPage(
    <FeedCommentItem data={data} detailStore={detailStore} commentStore={new FeedDetailCommentStore()} />,
    { answer: (path, reply) => (path.includes('unwill') ? { result: 'ok', data: { is_landlord: 1 } } : reply) },
  )
  fireEvent.mouseDown(await page.findByText(text), { button: 0 })
  fireEvent.click(await page.findByText('不友善评论'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe(said)
  await expect.poll(() => heard.mock.calls).toMatchObject(told)
})
