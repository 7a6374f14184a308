/*
 * Checks the row as a whole: that opened texts stay open, how many lines are shown, when the
 * assistant's label appears, and that hasty taps count once. The rich text is replaced by a button
 * whose words reveal the text and the line count it was given, so expectations read like 问：7.
 * Records are changed in place through `changeRecord`, inside `act`, so that the watching parts
 * have drawn again before the next check.
 */
import { inPage } from '@test/inPage'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import * as richText from '@/components/richText/MarkedText'
import { changeRecord } from '@/core/store/sharedRecord'
import { CommentBody } from '@/page/content/comment/row/parts/CommentBody'
import { feedLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

// Tests lay nothing out: here every text is cut that may be.
beforeEach(() => {
  // A click on this button stands for a tap on the words that unfold a cut text.
  vi.spyOn(richText, 'MarkedText').mockImplementation(({ text, numberOfLines, onPressTruncationToken: open }) => (
    <button type="button" onClick={open}>{`${text}：${numberOfLines}`}</button>
  ))
})

const nothing = () => {}
/**
 * Needs all the names, because the row builds its steady functions from the keys found here at the
 * first drawing.
 */
const taps = {
  openContact: nothing,
  onPress: nothing,
  onLongPress: nothing,
  onReply: nothing,
  onLike: nothing,
  onShare: nothing,
  onRead: nothing,
}

/**
 * `onMore` is given because without it the row draws no answers.
 */
const show = (comment: CommentRecord, numberOfLines?: number) =>
  render(
    <CommentBody
      comment={comment}
      numberOfLines={numberOfLines}
      look={feedLook}
      taps={taps}
      medalFrom=""
      onMore={nothing}
    />,
    { wrapper: inPage() },
  )

test('a text that was opened stays open, also after it was out of sight', () => {
  // The index serves as id, so 甲 has 0, an id that must work as well as the others.
  const [first, second, third] = ['甲', '乙', '丙'].map((t, id) => ({ id, t })) as [
    CommentRecord,
    CommentRecord,
    CommentRecord,
  ]
  const comment: CommentRecord = { id: 9, t: '问', cmt: [first, second] }
  show(comment)
  fireEvent.click(screen.getByText('乙：7'))
  // Only the opened answer goes to 0, which means unfolded. Its comment and its neighbour keep the
  // usual 7.
  for (const text of ['问：7', '甲：7', '乙：0']) screen.getByText(text)

  // A new answer in front pushes 乙 out of the visible ones, and its component is gone. What was
  // opened is kept in the row by id, so it survives until 乙 returns.
  act(() => changeRecord(comment, () => (comment.cmt = [third, first, second])))
  expect(screen.queryByText(/乙/)).toBeNull()
  act(() => changeRecord(comment, () => (comment.cmt = [first, second])))
  screen.getByText('乙：0')
})

// Undefined falls through to the default of 7 in `CommentText`, while 0 is a real value and must
// not be replaced by it.
test.each([
  [undefined, 7],
  [3, 3],
  [0, 0],
])('of a page that asks for %s lines %i are shown', (numberOfLines, shown) => {
  show({ id: 9, t: '问' }, numberOfLines)
  screen.getByText(`问：${shown}`)
})

test("the assistant's comment says what it rests on, as soon as that is known", () => {
  const answer: CommentRecord = { id: 10, t: '再答', ai_disclaimer_text: '由 AI 生成' }
  const comment: CommentRecord = { id: 9, t: '答', cmt: [answer] }
  show(comment)
  screen.getByText('由 AI 生成')
  // The comment starts with neither field and so has no label. The change must reach it without
  // new props.
  act(() =>
    changeRecord(comment, () => Object.assign(comment, { ai_rec_feed_count: 3, ai_disclaimer_text: '仅供参考' })),
  )
  screen.getByText('已参考3篇相关内容 · 仅供参考')
})

test.each([
  ['许亦安头像', 'openContact'],
  ['回复', 'onReply'],
  ['点赞', 'onLike'],
] as const)('a double tap on "%s" counts once', (label, name) => {
  // The spy is in place before the row is drawn and is looked up by name at the tap.
  const tapped = vi.spyOn(taps, name)
  show({ id: 9, t: '问', u: { id: 1002, name: '许亦安' } })
  fireEvent.click(screen.getByLabelText(label))
  fireEvent.click(screen.getByLabelText(label))
  expect(tapped).toHaveBeenCalledOnce()
})
