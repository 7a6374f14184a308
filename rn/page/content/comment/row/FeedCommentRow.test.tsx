/*
 * Drives the row through the functions its page hands it, which are mocks here, and checks what
 * they are called with and what the row then shows. Time is moved by hand where repeated taps
 * matter. Some tests take abilities away from the host to reach the row's fallbacks.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { useState } from 'react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { FeedCommentRow } from '@/page/content/comment/row/FeedCommentRow'
import { commentUnwilled } from '@/page/content/comment/row/parts/unwillComment'
import type { FeedCommentRowProps } from '@/page/content/comment/row/useFeedCommentRow'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const comment: CommentRecord = {
  id: 8,
  t: '先把目标写下来。',
  u: { id: 1002, name: '许亦安' },
  likes: 3,
  cmt: [{ id: 81, t: '同意。', u: { id: 1003, name: '方槐' } }],
}

type Props = Partial<FeedCommentRowProps> & { actionABTest?: number }

/**
 * The given props come last and may replace the comment, the post or the index. The names in
 * without are abilities the host lacks.
 */
const openRow = (props: Props, without: string[] = []) =>
  openPage(<FeedCommentRow data={comment} feed={{ id: 5, style1: {} }} index={0} {...props} />, { without })

test('a like shows at once, is sent once, and goes back when it was refused', async () => {
  let refuse = () => {}
  // The promise stays open until refuse is called, so the checks in between see the row while its
  // like is still under way.
  const fetchCommentLike = vi.fn(() => new Promise((_, reject) => (refuse = () => reject(new Error()))))
  const page = await openRow({ fetchCommentLike })
  const button = page.getByLabelText(/^点赞/)
  fireEvent.click(button)
  fireEvent.click(button)
  // Three likes and the reader's own make 4; the second tap neither adds another nor takes it
  // back.
  expect(button.textContent).toBe('4')
  expect(fetchCommentLike).toHaveBeenCalledOnce()
  expect(fetchCommentLike).toHaveBeenCalledWith(
    expect.objectContaining({ u: 1002, like: 1, likes: 4, cid: 8, index: 0 }),
  )
  refuse()
  // The refusal brings back the count from before the tap.
  await expect.poll(() => button.textContent).toBe('3')
})

// The columns are index, is_landlord, the toast and the number of broadcasts. Only the author's
// mark on the row at index 0 is broadcast and gets the toast about sinking; at index 1 the author
// gets the same words as a reader.
test.each([
  ['the author of the post', 0, 1, '作者踩过的评论，默认排序沉底', 1],
  ['the author, further down', 1, 1, '踩过的评论将减少曝光', 0],
  ['a reader', 0, 0, '踩过的评论将减少曝光', 0],
])('%s marks a comment as unwanted', async (_who, index, is_landlord, told, broadcasts) => {
  const heard = vi.fn()
  onTestFinished(commentUnwilled.hear(heard))
  const fetchCommentUnwill = vi.fn(async () => ({ data: { is_landlord } }))
  const page = await openRow({ index, fetchCommentUnwill, actionABTest: 1 })
  // With actionABTest at 1 the row offers the mark and no sharing.
  expect(page.queryByLabelText('分享评论')).toBeNull()
  fireEvent.click(page.getByLabelText('踩'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe(told)
  expect(fetchCommentUnwill).toHaveBeenCalledWith({ cid: 8, cancel: 0 })
  await expect.poll(() => heard.mock.calls.length).toBe(broadcasts)
})

/** On a page whose store marks the comment at once. */
function MarkedRow({ ask }: { ask: () => void }) {
  // The mark is set before the request returns, so the button already reads as "take back" when
  // the second tap comes.
  const [is_unwill, setUnwill] = useState(0)
  const fetchCommentUnwill = async () => {
    ask()
    setUnwill(1)
    return undefined
  }
  const data = { ...comment, is_unwill }
  return <FeedCommentRow actionABTest={1} index={0} feed={{ id: 5 }} {...{ data, fetchCommentUnwill }} />
}

test('a double tap marks a comment as unwanted, and does not take it back', async () => {
  const ask = vi.fn()
  const page = await openPage(<MarkedRow ask={ask} />)
  fireEvent.click(page.getByLabelText('踩'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('踩过的评论将减少曝光')
  // The clock has not moved since the first tap, so this one is dropped although the button now
  // has another label.
  fireEvent.click(page.getByLabelText('取消踩'))
  expect(ask).toHaveBeenCalledOnce()
  // After a second the same tap counts, and the page is asked again.
  passTime(1000)
  fireEvent.click(page.getByLabelText('取消踩'))
  expect(ask).toHaveBeenCalledTimes(2)
})

// Deleting names the comment in cids, folding in cid.
test.each([
  ['删除', { cids: 8, n: 2 }],
  ['折叠评论', { cid: 8, status: 1 }],
])('the menu offers what the server allows, and hands "%s" to the page', async (item, asked) => {
  const options = ['复制', '删除', '折叠评论'].map(text => ({ text }))
  const act = vi.fn()
  // One mock stands for both functions, so its last call belongs to the item chosen.
  const page = await openRow({ data: { ...comment, options }, relpyCnt: 2, deleteComment: act, foldComment: act })
  fireEvent.mouseDown(page.getByText(comment.t as string), { button: 0 })
  fireEvent.click(await page.findByText(item))
  await expect.poll(() => act.mock.lastCall?.[0]).toMatchObject(asked)
})

test('a tap leads to all answers, and may begin with one of them', async () => {
  const page = await openRow({ pannableShowDirection: 1, data: { ...comment, n: 4 } })
  const opened = () => page.host.pages.front?.req
  fireEvent.click(page.getByText('查看全部4条回复'))
  // The values are strings because they are read back from the address. keyboard is 0 as the
  // comment has an answer, and holder_cids lists the one that is loaded.
  const query = { fid: '5', cid: '8', keyboard: '0', holder_cids: '[81]', is_fold_page: '0' }
  await expect.poll(opened).toMatchObject({ component: 'CommentLevel2Page', query })
  expect(opened()?.query).toMatchObject({ pannable_show_direction: '1' })
})

test('under an own comment without answers, an older host has only the menu to offer', async () => {
  // The test counts 1001 as the reader's own id. With cmt empty there is no answer to lead to.
  const own = { ...comment, u: { id: 1001 }, cmt: [] }
  const page = await openRow({ data: own }, ['getEmoji'])
  fireEvent.click(page.getByLabelText('回复'))
  await page.findByText('复制')
  // Nobody is offered to report their own comment.
  expect(page.queryByText('举报')).toBeNull()
})

test("the assistant's comment says that it is one", async () => {
  const page = await openRow({ data: { ...comment, ai_disclaimer_text: '由 AI 生成' } })
  // getByText throws when nothing matches, so it needs no expect.
  page.getByText('由 AI 生成')
})

test('a host that draws no marked texts has the icons alone to lead on', async () => {
  const clickComment = vi.fn()
  // Without this view the row draws its text through MarkedText, which gets no press handlers
  // here. The tap on the text therefore does nothing, and the reply icon still calls clickComment.
  const page = await openRow({ clickComment }, ['KTRNRichTextView'])
  fireEvent.click(await page.findByText(comment.t as string))
  expect(clickComment).not.toHaveBeenCalled()
  fireEvent.click(page.getByLabelText('回复'))
  expect(clickComment).toHaveBeenCalledWith(comment)
})
