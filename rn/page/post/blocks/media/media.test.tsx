/*
 * Checks the picture grid's arithmetic on its own, then the grid and the quick comments on an
 * opened page. What the page asks of its host is read back from the host's log, by title. Results
 * that come after a tap are polled for, and counts are taken once the awaited entry is there.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changeRecord } from '@/core/store/sharedRecord'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { gridOf, shapeOf } from '@/page/post/blocks/media/gridOf'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'

const pictures = (count: number) => Array.from({ length: count }, (_, index) => ({ url: `${index}.png`, w: 30, h: 20 }))

// Hidden, a grid shows one row of three and counts the rest: 9 gives 6 more, 4 gives 1. Shown in
// full, four pictures lie two by two, while eight fill rows of 3, 3 and 2.
test.each([
  [3, true, [3], 0],
  [9, true, [3], 6],
  [4, true, [3], 1],
  [4, false, [2, 2], 0],
  [8, false, [3, 3, 2], 0],
])('of %i pictures, hidden %s, the rows hold %j', (count, isHidden, lengths, more) => {
  const grid = gridOf(pictures(count), isHidden)
  expect(grid.rows.map(row => row.pictures.length)).toEqual(lengths)
  expect(grid.more).toBe(more)
})

test('one picture keeps its shape, but is no strip', () => {
  expect(shapeOf({ url: '', w: 300, h: 200 }).aspectRatio).toBe(1.5)
  expect(shapeOf({ url: '', w: 300, h: 9000 }).aspectRatio).toBe(0.7)
  // A missing side gives a square before any division, so no infinite ratio comes out.
  expect(shapeOf({ url: '', w: 300, h: 0 }).aspectRatio).toBe(1)
  expect(shapeOf({ url: '', w: 300, h: 200 }, 'square').aspectRatio).toBe(1)
})

test('the viewer shows all pictures, from the place of the tapped one; a double tap opens it once', async () => {
  const clickPings = ['vornkelto://pingv2?event=pictures']
  const page = await openPage(<FeedImageGrid images={pictures(5)} feed_data={{ id: 7 }} clickPings={clickPings} />)
  expect(page.getByLabelText(/^图片3/).textContent).toBe('+2')

  const grid = page.getByLabelText(/^图片1/).parentElement as HTMLElement
  // Gives the grid a size to reckon with. Of the 308, two gaps of 4 leave 300, so a picture is 100
  // wide, and the left edges are 16, 16 + 104 = 120 and 224.
  vi.spyOn(grid, 'getBoundingClientRect').mockReturnValue(new DOMRect(16, 200, 308, 100))
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByLabelText(/^图片2/))
  const opened = () => page.host.log.entries.filter(({ title }) => title === 'previewImages2')
  const viewer = () => opened()[0]?.detail
  const from = (x: number) => expect.objectContaining({ x, y: 200, w: 100, h: 100 })
  await expect.poll(viewer).toMatchObject([
    page.react_id,
    {
      selected: 1,
      imagesData: pictures(5),
      // Those that are not shown lie behind the last that is.
      imagesRectData: [from(16), from(120), from(224), from(224), from(224)],
      action_data: { id: 7 },
    },
  ])
  expect(opened()).toHaveLength(1)
  // The click ping must go out once as well, not once per tap.
  expect(page.host.log.entries.filter(({ title }) => title === 'pictures')).toHaveLength(1)
})

test('a quick comment is sent with its own text, and shows so; without any, a notice has no row', async () => {
  const sent: Record<string, true> = {}
  // The write goes through `changeRecord`, which is how the row that watches `sent` learns of it.
  const onSend = vi.fn((text: string) => changeRecord(sent, () => (sent[text] = true)))
  const page = await openPage(<QuickCommentRow data={{ option: ['加油', '恭喜'] }} sent={sent} onSend={onSend} />)
  // Throws if the words are missing: without an avatar they stand in for the face.
  page.getByText('实名')
  fireEvent.click(page.getByText('恭喜'))
  expect(onSend).toHaveBeenCalledExactlyOnceWith('恭喜')
  await expect.poll(() => page.container.querySelector('[aria-pressed=true]')?.textContent).toBe('恭喜')

  // An avatar is given on purpose, to prove that the face goes too when there are no comments.
  const notice = await openPage(<QuickCommentRow look="notice" data={{ avatar: 'a', option: [] }} onSend={onSend} />)
  expect(notice.container.textContent).toBe('')
  expect(notice.queryByRole('img')).toBeNull()
})
