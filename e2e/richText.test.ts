/*
 * Compares how marked texts are drawn and cut, by picture in the first test and by the place of a
 * mark in the second.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, settle } from './openApp'

test('the host and the script draw marked texts alike, and cut them at the same letter', async () => {
  const open = async (without: string[]) => {
    const phone = await openPhone('KitPage?folder=richText&word=MarkedText', { without })
    await phone.getByText('...全文').last().waitFor()
    await settle(phone)
    return phone
  }
  // The same sample is opened twice, the second time without KTRNRichTextView, so that the script
  // has to draw it.
  const [host, script] = [await open([]), await open(['KTRNRichTextView'])]
  // Below the clock.
  const draw = (phone: Page) => phone.screenshot({ clip: { x: 0, y: 60, width: 375, height: 752 } })
  // The pictures are compared byte by byte, so a single differing pixel fails; polling allows for
  // a drawing that is not finished.
  await expect.poll(async () => (await draw(host)).equals(await draw(script))).toBe(true)
})

test('a line that is cut in its middle keeps its end, with the mark that stands there', async () => {
  const phone = await openPhone('KitPage?folder=richText&word=DrefLegacyText')
  const line = phone.getByText(/^长江.*…/)
  await line.waitFor()
  const end = async () => {
    const mark = await line.getByLabel('已认证').boundingBox()
    return mark && mark.x + mark.width
  }
  // The right edge of the mark may lie at 359 pixels at most.
  await expect.poll(end).toBeLessThanOrEqual(375 - 16)
  await phone.setViewportSize({ width: 500, height: 812 })
  // No … may stand between the two parts, so the wider line has to show this stretch uncut.
  await phone.getByText(/^长江中下游[^…]*工程师/).waitFor()
})
