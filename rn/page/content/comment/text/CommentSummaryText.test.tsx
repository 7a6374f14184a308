/*
 * Renders the short form of a comment and compares its plain text, then taps the picture link and
 * looks at the overlay that opens.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CommentSummaryText } from '@/page/content/comment/text/CommentSummaryText'

// The first row keeps the space before its picture mark, since only the ends of the whole line are
// trimmed. Empty picture lists add nothing.
test.each([
  [{ name: '林晚', text: '', staticImages: ['a'] }, '林晚： [图片]'],
  [{ text: ' 好 ' }, '好'],
  [{ name: '林晚', text: '好', staticImages: [], images: [] }, '林晚：好'],
  [{ name: '林晚', text: '好', images: ['https://a.example/1.png'] }, '林晚：好 [预览] 查看图片'],
])('%j in short', (businessData, text) => {
  startHost({ without: ['KTRNRichTextView'] })
  const { container } = render(<CommentSummaryText businessData={businessData} />, { wrapper: inPage() })
  expect(container.textContent).toBe(text)
})

test('its pictures open', async () => {
  const { overlays } = startHost({ without: ['KTRNRichTextView'] })
  const images = ['https://a.example/1.png', 'https://a.example/2.png']
  render(<CommentSummaryText businessData={{ images }} />, { wrapper: inPage() })
  fireEvent.click(screen.getByText('[预览] 查看图片'))
  // One link stands for all pictures, so both addresses must arrive.
  await expect.poll(() => overlays.shown.at(-1)).toMatchObject({ kind: 'images', urls: images })
})
