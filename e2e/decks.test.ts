/*
 * Checks two pages of cards with a finger that is drawn across them: one card has to be wiped
 * clear, the other must not follow a swipe. `draw` turns shares of a view into points on the
 * screen and keeps the finger down from the first point to the last.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './openApp'

/** Moves a finger over a view, through points that are shares of its width and height. */
async function draw(phone: Page, view: Locator, points: readonly (readonly [x: number, y: number])[]) {
  const box = await view.boundingBox()
  if (!box) throw new Error('nothing to draw on')
  // For a view that begins at x 20 and is 300 wide, a share of 0.5 is 170. Shares below 0 or above
  // 1 lie outside the view.
  const move = ([x, y]: readonly [number, number]) =>
    phone.mouse.move(box.x + x * box.width, box.y + y * box.height, { steps: 8 })
  // Without any points, the finger presses in the middle.
  const [first = [0.5, 0.5], ...others] = points
  await move(first)
  await phone.mouse.down()
  for (const point of others) await move(point)
  await phone.mouse.up()
}

test('a finger wipes a card, and finds somebody to add', async () => {
  const phone = await openPhone('CardWipePage')
  const cover = phone.getByRole('button', { name: '擦开卡片' })
  const next = phone.getByText('再擦一张')
  const line = (y: number) => [[0.02, y] as const, [0.98, y] as const]

  await draw(phone, cover, line(0.1))
  // One line near the top is not enough to uncover the card.
  expect(await next.count()).toBe(0)
  // Five lines become ten points of one stroke, so the finger also wipes on its way from the end
  // of one line to the start of the next.
  await draw(phone, cover, [0.25, 0.4, 0.55, 0.7, 0.85].flatMap(line))
  await next.waitFor()
  await phone.getByText('加好友').click()
  await phone.getByText('已申请').waitFor()

  await next.click()
  await cover.waitFor()
})

test('a deck moves by its buttons alone', async () => {
  const phone = await openPhone('SoulmatePage')
  const like = phone.getByRole('button', { name: '喜欢' })
  await like.waitFor()
  const name = phone.getByRole('heading').last()
  const person = await name.textContent()
  // A long swipe to the left, out past the edge, must leave the same person in front.
  await draw(phone, name, [
    [0.9, 0.5],
    [-0.5, 0.5],
  ])
  expect(await name.textContent()).toBe(person)

  await like.click()
  await expect.poll(() => name.textContent()).not.toBe(person)
})
