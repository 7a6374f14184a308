/*
 * Drags the samples of pickers with the mouse and reads the outcome from their accessible state.
 * Both halves of the test share one drag, which starts at the centre of an element and moves by a
 * given distance.
 */
import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './openApp'

test('thumbs of a range pass each other; a wheel stops at a row', async () => {
  const phone = await openPhone('KitPage?folder=picker')
  const drag = async (from: Locator, x: number, y: number) => {
    await from.scrollIntoViewIfNeeded()
    const box = await from.boundingBox()
    if (!box) throw new Error('nothing to drag')
    const start = [box.x + box.width / 2, box.y + box.height / 2] as const
    await phone.mouse.move(...start)
    await phone.mouse.down()
    await phone.mouse.move(start[0] + x, start[1] + y, { steps: 10 })
    // A finger that rests before it lets go gives no push.
    await phone.waitForTimeout(100)
    await phone.mouse.up()
  }
  const [low, high] = [phone.getByLabel('最小值').nth(1), phone.getByLabel('最大值').nth(1)]
  const range = async () => [await low.getAttribute('aria-valuenow'), await high.getAttribute('aria-valuenow')]
  await expect.poll(range).toEqual(['25', '60'])
  // The upper thumb is at 60 and is pulled far past the lower one at 25. The pair then reads 18
  // and 25: the labels stay in order, whichever thumb was moved.
  await drag(high, -400, 0)
  await expect.poll(range).toEqual(['18', '25'])

  const wheel = phone.getByRole('radiogroup', { name: '最低薪资' })
  await drag(wheel, 0, -75)
  await expect.poll(() => wheel.getByRole('radio', { checked: true }).innerText()).toBe('12k')
})
