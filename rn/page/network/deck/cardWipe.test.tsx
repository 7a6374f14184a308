/*
 * Checks the wiping page from the outside and its two pieces of arithmetic directly: which parts
 * of the cover a finger removes, and which avatars a ring shows turn by turn.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { nextSlots, rings } from '@/page/network/deck/orbitRings'
import { coverOf, lineHeight, shareLeft, wipe } from '@/page/network/deck/wipe'

// The button is clicked twice on purpose: one log entry shows that the second click was dropped.
test('who may not wipe yet is led to what the profile lacks', async () => {
  const page = await openPage('CardWipePage', { account: 'newcomer' })
  await page.findByText('50%')
  fireEvent.click(page.getByText('去设置'))
  fireEvent.click(page.getByText('去设置'))
  expect((await page.openTop()).host.pages.front?.target).toBe('EditSelfAvatar')
  expect(
    page.host.log.entries.filter(({ title }) => title.includes('card_wipe_page.perfect_info.add.click')),
  ).toHaveLength(1)
})

test('a finger takes away what it passes, and nothing else', () => {
  const [width, height] = [240, 300]
  const cover = coverOf(width, height)
  const wiped = wipe(cover, { x: 60, y: 150 }, { x: 180, y: 150 })
  // The finger goes from 60 to 180 and clears 26 more on either side, so what is left ends at 34
  // and starts again at 206.
  expect(wiped[Math.floor(150 / lineHeight)]).toEqual([
    [0, expect.closeTo(34, 0)],
    [expect.closeTo(206, 0), width],
  ])
  expect(wiped[0], 'a line beyond its reach is not drawn again').toBe(cover[0])
  // Wiping a bare spot again takes nothing more.
  expect(shareLeft(wipe(wiped, { x: 120, y: 150 }, { x: 120, y: 150 }), width)).toBe(shareLeft(wiped, width))
  // This path runs left of the cover and out of reach, so the whole share stays.
  expect(shareLeft(wipe(cover, { x: -90, y: 40 }, { x: -60, y: 400 }), width)).toBe(1)
})

test('each ring goes through the avatars, five at a time, and begins again', () => {
  // The first ring starts at 0 with a limit of 26: 25 is still below it and leads to 30, and 30
  // leads back to 0. Eight turns are just enough to see that.
  const walks = rings.map(ring => {
    let slots = ring.slots
    return Array.from({ length: 8 }, () => {
      const shown = slots
      slots = nextSlots(slots, ring)
      return shown
    })
  })
  expect(walks.map(walk => [walk[1], walk[6], walk[7]])).toEqual([
    [
      [5, 6],
      [30, 31],
      [0, 1],
    ],
    [
      [7, 8],
      [32, 33],
      [2, 3],
    ],
    [[9], [34], [4]],
  ])
})

testDamagedReplies('card_wipe', answer => openPage('CardWipePage', { answer }))
