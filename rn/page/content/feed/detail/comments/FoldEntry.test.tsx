/*
 * Plays the life of the fold entry on an opened detail page with a made-up server: a failed
 * request, opening, closing, opening again, and deleting what was folded.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * The button is held down until the menu shows 删除, and only then let go. The comment is expected
 * to vanish after the host has been answered.
 */
async function remove(page: OpenedPage, comment: string) {
  const text = await page.findByText(comment)
  fireEvent.mouseDown(text, { button: 0 })
  const item = await page.findByText('删除')
  fireEvent.mouseUp(text)
  fireEvent.click(item)
  await answerHost(page.host)
  await expect.poll(() => page.queryByText(comment)).toBeNull()
}

test('comments that were folded away open and close, and once all are deleted nothing leads to them', async () => {
  // Read at every request, so setting it to false later lets the same press succeed.
  let fails = true
  const options = [{ text: '删除' }]
  const folded = ['顶。', '插眼。'].map((t, id) => ({ id: id + 1, t, options }))
  const page = await openPage('FeedDetailPage?id=51301', {
    answer(path, reply) {
      if (path.includes('feed_detail_comment'))
        return { result: 'ok', lst: [{ id: 9, t: '同意' }], n: 3, folded_cnt: 2 }
      if (path.includes('delcmts')) return { result: 'ok' }
      if (!path.includes('folded_comment')) return reply
      return fails ? { result: 'error', error_msg: '太忙了' } : { result: 'ok', lst: folded, more: 0 }
    },
  })
  fireEvent.click(await page.findByText('部分评论已被折叠，点击查看'))
  // After a failure the entry keeps its words, which is why the next press finds it again.
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')

  fails = false
  fireEvent.click(page.getByText('部分评论已被折叠，点击查看'))
  await page.findByText('顶。')
  fireEvent.click(page.getByText('收起被折叠的评论'))
  expect(page.queryByText('顶。')).toBeNull()
  fireEvent.click(page.getByText('部分评论已被折叠，点击查看'))

  await remove(page, '顶。')
  await remove(page, '插眼。')
  // The server counted 3, one open and two folded. Each deletion takes one off, which leaves 1,
  // and the pattern below matches both wordings of the entry.
  await page.findByText('评论 1')
  expect(page.queryByText(/折叠/)).toBeNull()
})
