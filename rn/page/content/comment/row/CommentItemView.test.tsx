/*
 * Draws a comment with CommentItemView and checks what is shown, which arguments a tap on reply
 * passes on, and where a link in the text leads.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CommentItemView } from '@/page/content/comment/row/CommentItemView'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const told = { time_str: '3小时前', ip_loc: '上海', is_author_liked: 1 }
const answer: CommentRecord = { id: 81, t: '同意。', ...told }
const comment: CommentRecord = { id: 8, t: '先把目标写下来。', ...told, cmt: [answer] }

// The words are the text of the whole container, so they fix the order of the parts too. With
// icons 回复 is a label and missing from the text, and there are two like buttons, one for the
// comment and one for its answer.
test.each([
  [true, '先把目标写下来。3小时前上海作者赞过同意。上海', 2],
  [false, '先把目标写下来。3小时前上海回复作者赞过同意。上海回复', 0],
])('with icons: %j', async (hasIcons, words, icons) => {
  const onReplyPress = vi.fn()
  const nothing = () => {}
  const page = await openPage(
    <CommentItemView
      type="lv1"
      data={comment}
      feed={{ id: 5 }}
      hasIcons={hasIcons}
      onCommentTextPress={nothing}
      onLongPress={nothing}
      onCommentLv2MorePress={nothing}
      onSharePress={nothing}
      onReplyPress={onReplyPress}
      onLikePress={nothing}
      onReadFinish={nothing}
    />,
  )
  await page.findByText('同意。')
  expect(page.container.textContent).toBe(words)
  expect(page.queryAllByLabelText(/^点赞/)).toHaveLength(icons)
  // The reply button is found by its label when drawn as an icon, otherwise by its text.
  const replies = hasIcons ? page.getAllByLabelText('回复') : page.getAllByText('回复')
  for (const reply of replies) {
    fireEvent.click(reply)
    passTime(1000)
  }
  // The comment itself is passed with false and -1, its first answer with true and its index 0.
  expect(onReplyPress.mock.calls).toEqual([
    [comment, false, -1],
    [answer, true, 0],
  ])
})

test('on pages of comments links lead to any member', async () => {
  const nothing = () => {}
  const page = await openPage(
    <CommentItemView
      type="lv2"
      data={{ id: 8, rt: '问问<dref t=1 v=1003>沈清禾</dref>' }}
      feed={{ id: 5 }}
      onCommentTextPress={nothing}
      onLongPress={nothing}
      onSharePress={nothing}
      onReplyPress={nothing}
      onLikePress={nothing}
      onReadFinish={nothing}
    />,
  )
  fireEvent.click(await page.findByText('沈清禾'))
  // The v of the dref tag arrives as the uid of the opened page, as text.
  await expect.poll(() => page.host.pages.front?.req.query?.uid).toBe('1003')
})
