/*
 * Checks the rectangles from which the preview grows and the order in which the host's methods are
 * tried. Each case starts a simulated host, opens the preview and reads the host's log.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { previewImages } from '@/core/share/previewImages'

const preview = (count: number, hideImage?: boolean) =>
  previewImages({
    react_id: '1',
    idx: 1,
    images: Array.from({ length: count }, (_, index) => ({ url: `${index}.jpg`, x: 800, y: 600 })),
    pageX: 16,
    pageY: 100,
    img_width: 110,
    img_height: 90,
    hideImage,
  })

const first = [16, 100]
/**
 * A step is the picture's size plus the gap of 4: 16 + 110 + 4 = 130, then 244. The next row lies
 * at 100 + 90 + 4 = 194.
 */
const [second, third] = [
  [130, 100],
  [244, 100],
]

test.each([
  [1, false, [first]],
  [4, false, [first, second, [16, 194], [130, 194]]],
  [5, false, [first, second, third, [16, 194], [130, 194]]],
  [6, true, [first, second, third, third, third, third]],
  [4, true, [first, second, third, third]],
])('%i pictures, the further rows hidden: %s, grow from %j', (count, hideImage, places) => {
  const { log } = startHost()
  preview(count, hideImage)
  // The source size is half the pixels: 800 by 600 becomes 400 by 300.
  const imagesRectData = places.map(([x, y]) => ({ w: 110, h: 90, src_w: 400, src_h: 300, x, y }))
  expect(log.entries).toMatchObject([{ title: 'previewImages2', detail: ['1', { imagesRectData, selected: 1 }] }])
})

test('each host shows the pictures by the newest way that it knows', async () => {
  const ways = ['previewImages2', 'previewImages', 'preview_images', 'show_large_images']
  // Each round takes one more method away, newest first, so the next one has to step in.
  for (const [index, way] of ways.entries()) {
    const { log, overlays } = startHost({ without: ways.slice(0, index) })
    preview(2)
    expect(log.entries.map(({ title }) => title)).toEqual([way])
    await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'images', urls: ['0.jpg', '1.jpg'], index: 1 }])
  }
  // With no method left, the call must pass without throwing.
  startHost({ without: ways })
  preview(2)
})
