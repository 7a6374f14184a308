/*
 * Presses a row of the page of answers until its menu opens, chooses an item and watches what
 * reaches the host. One table marks a comment as unwanted, the other copies its text.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { CommentReplyRow } from '@/page/content/comment/row/CommentReplyRow'
import { commentUnwilled } from '@/page/content/comment/row/parts/unwillComment'
import { CommentLv2Store } from '@/page/content/comment/store/CommentLv2Store'

test.each([
  ['the comment above its answers', 8, '作者踩过的评论，默认排序沉底', [[{ fid: '5', cid: 8 }]]],
  ['an answer', 81, '踩过的评论将减少曝光', []],
])('the author of the post thinks little of %s', async (_what, id, said, told) => {
  const heard = vi.fn()
  onTestFinished(commentUnwilled.hear(heard))
  // The first case's row has the id of srcComment, 8, and its mark is broadcast. The row with 81
  // is an answer, for which nobody is told.
  const lv2Store = Object.assign(new CommentLv2Store(), { query: { fid: '5' }, srcComment: { id: 8 } })
  const data = { id, t: '先把目标写下来。', options: [{ text: '不友善评论' }] }
  const page = await openPage(<CommentReplyRow data={data} lv2Store={lv2Store} />, {
    // Only paths with "unwill" get this reply. Other requests keep the one they would have had.
    answer: (path, reply) => (path.includes('unwill') ? { result: 'ok', data: { is_landlord: 1 } } : reply),
  })
  // No mouse up follows, so the press lasts until the menu is there.
  fireEvent.mouseDown(await page.findByText(data.t), { button: 0 })
  fireEvent.click(await page.findByText('不友善评论'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe(said)
  await expect.poll(() => heard.mock.calls).toMatchObject(told)
})

// Where copy_text is given it wins over t, otherwise t is copied.
test.each([
  [{ copy_text: '@梁初九 先把目标写下来。' }, '@梁初九 先把目标写下来。'],
  [{}, '先把目标写下来。'],
])('an answer with %j is copied as %s', async (fields, copied) => {
  const data = { id: 81, t: '先把目标写下来。', ...fields }
  const page = await openPage(<CommentReplyRow data={data} lv2Store={new CommentLv2Store()} />)
  const copy = vi.spyOn(NativeModules.KeltoNative, 'copy_text').mockReturnValue(undefined)
  fireEvent.mouseDown(await page.findByText(data.t), { button: 0 })
  fireEvent.click(await page.findByText('复制'))
  await expect.poll(() => copy.mock.lastCall).toEqual([copied])
})
