/*
 * Tests the medal wall by the opacity of the two pictures in a cell: [1, 0] is a medal that is
 * still grey, [0, 1] one that is lit. A medal is read before it comes into view, while it is
 * there, and after it has been left.
 */
import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, pageOf, scrollTo } from './openApp'

/** How much of each of its pictures can be seen: a grey one, and the lit one above. */
const layersOf = (cell: Locator) =>
  cell.evaluate(({ firstElementChild }) =>
    [...(firstElementChild?.children ?? [])].map(layer => Number(getComputedStyle(layer).opacity)),
  )

test('a new medal far below lights up once it is in view, and stays lit', async () => {
  const phone = await openPhone('MedalWallPage')
  const wall = pageOf(phone, 'MedalWallPage')
  const low = wall.getByRole('link').filter({ hasText: '五湖四海' })
  await expect.poll(() => layersOf(wall.getByRole('link').filter({ hasText: '初露锋芒' }))).toEqual([0, 1])
  // Read after the upper medal has lit up, so the lower one has had the same time to do so.
  expect(await layersOf(low)).toEqual([1, 0])
  await scrollTo(phone, low)
  await phone.mouse.wheel(0, 400)
  await expect.poll(() => layersOf(low)).toEqual([0, 1])
  await phone.mouse.wheel(0, -800)
  // Read once, since a poll would also accept a medal that went grey and lit up again.
  expect(await layersOf(low)).toEqual([0, 1])
})

test('a medal stands on its stage as on the device', async () => {
  const phone = await openPhone('MedalDetail?medal_id=3')
  await phone.getByText('领取徽章').waitFor()
})
