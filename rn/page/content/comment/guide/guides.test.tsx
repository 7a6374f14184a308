/*
 * Checks the way of a guide from the server's reply to the input: which texts are kept, how
 * mentions are counted, which position a comment reports, and what happens when drawing fails. The
 * first three are plain function calls; the last renders the guarded block.
 */
import { inPage } from '@test/inPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { AiGuideComments } from '@/page/content/comment/guide/AiGuideComments'
import { getAiGuidePosition, getAiGuidePublishParams } from '@/page/content/comment/guide/aiGuidePosition'
import { buildAiXiaokelGuideCommentInput } from '@/page/content/comment/guide/buildAiXiaokelGuideCommentInput'
import { getGuideComments } from '@/page/content/comment/guide/getGuideComments'

const many = Array.from({ length: 12 }, (_, index) => `评论${index}`)
const at = (position: string, comments: unknown) => ({ position, comments })

// In 'the first of each' the first 'top' entry holds a string instead of a list, so it gives
// nothing: neither the later 'top' nor `data` fills in. `data` counts only where the places are no
// list, as with `{}`.
test.each<[string, unknown, string[], string[]]>([
  ['texts only, ten at most', { data: [5, ...many] }, many.slice(0, 10), []],
  ['both places', { guide_comments_by_position: [at('cmt_flow', ['b']), at('top', ['a'])] }, ['a'], ['b']],
  ['the first of each', { guide_comments_by_position: [null, at('top', 'a'), at('top', ['b'])], data: ['c'] }, [], []],
  ['places that are none', { guide_comments_by_position: {}, data: ['c'] }, ['c'], []],
  ['nothing', null, [], []],
])('guides of a reply: %s', (_, reply, guideComments, flowGuideComments) =>
  expect(getGuideComments(reply)).toEqual({ guideComments, flowGuideComments }),
)

// A mention needs one blank and then a character, a line break, or the end of the text. Hence two
// blanks count 0, while a mention before a line break and another before ' 好' count 2.
test.each([
  ['@AI小栖 你好', 1],
  ['问问@AI小栖', 1],
  ['@AI小栖\n@AI小栖 好', 2],
  ['@AI小栖好', 0],
  ['@AI小栖  你好', 0],
  ['AI小栖 你好', 0],
])('%j mentions the assistant %i times', (text, mentionCount) => {
  // One account for each mention, even though all are the same.
  const accounts = Array.from({ length: mentionCount }, () => ({ id: '238681864', type: 'user' }))
  const atUserInfo = mentionCount ? { AI小栖: accounts } : {}
  expect(buildAiXiaokelGuideCommentInput(text)).toEqual({ text, atUserInfo, mentionCount })
})

test('a comment tells from which guide it was written', () => {
  expect(['flow', 'top', '', undefined].map(getAiGuidePosition)).toEqual([1, 0, 0, 0])
  expect(getAiGuidePublishParams(null)).toEqual({ is_ai_guide: 0 })
  expect(getAiGuidePublishParams(1)).toEqual({ is_ai_guide: 1, ai_guide_position: 1 })
  expect(getAiGuidePublishParams()).toMatchObject({ is_ai_guide: 1 })
})

test('a guide is taken into the input; one that cannot be drawn goes without the page', () => {
  const onSelect = vi.fn()
  const onRenderError = vi.fn()
  const block = (comments: readonly string[]) => (
    <AiGuideComments
      type="hasComment"
      placement="flow"
      contentId={1}
      contentType="feed"
      {...{ comments, onSelect, onRenderError }}
    />
  )
  const { rerender } = render(block(['换作是你呢？']), { wrapper: inPage() })
  fireEvent.click(screen.getByText('换作是你呢？'))
  expect(onSelect).toHaveBeenCalledWith({ text: '换作是你呢？', position: 1 })

  vi.spyOn(console, 'error').mockReturnValue()
  // An object has no `length`, so the check for an empty list lets it pass and `map` throws while
  // rendering.
  const broken = {} as string[]
  // Rendering twice shows that the page is told once, not on every render of the failed block.
  rerender(block(broken))
  rerender(block(broken))
  expect(onRenderError).toHaveBeenCalledOnce()
})
