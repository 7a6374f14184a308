/*
 * Checks the board in which answers are written: where it stands with and without the keyboard,
 * what becomes of a draft, and which taps it catches. Places are judged by the lower edge of a
 * part on a screen 812 high, and polled because the board moves.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf, takeScreenshot } from './openApp'

const written = '先去最远的那个仓'

test('an answer is written above the keyboard, outlives its page, and is in sight once it was sent', async () => {
  const phone = await openPhone('MainFeedListV7', { keyboard: 'on' })
  const back = () => phone.evaluate(() => window.phone?.back())
  const field = phone.getByRole('textbox', { name: '评论' })
  const send = phone.getByRole('button', { name: '发送' })
  const expectBottom = (part: typeof field) =>
    expect.poll(async () => {
      const box = await part.boundingBox()
      // NaN is neither less nor greater than a limit, so the poll goes on until the part has a
      // box.
      return box ? box.y + box.height : Number.NaN
    })
  const answer = async () => {
    await pageOf(phone, 'MainFeedListV7').getByLabel(/^评论/).first().click()
    await pageOf(phone, 'FeedDetailPage').getByLabel('回复', { exact: true }).first().click()
    // The button has to end above 532, clear of the 280 at the bottom.
    await expectBottom(send).toBeLessThan(812 - 280)
  }

  await answer()
  await field.fill(written)
  await takeScreenshot(phone, 'comments, an answer')
  // Each step back undoes one thing: first the keyboard, so that the button sinks below 752, then
  // the board, then the page.
  await back()
  await expectBottom(send).toBeGreaterThan(812 - 60)
  await back()
  await field.waitFor({ state: 'detached' })
  await back()
  // A tap would still reach the page that goes.
  await expect.poll(() => phone.locator('.page').count()).toBe(1)

  await answer()
  // The page was closed in between, so the draft must have been kept outside it.
  expect(await field.inputValue()).toBe(written)
  // Nothing goes out before the member has seen under which name.
  await phone
    .getByRole('button', { name: /^评论身份：./ })
    .last()
    .waitFor()
  // A board that has just opened takes no tap.
  await phone.waitForTimeout(500)
  await send.click()
  await field.waitFor({ state: 'detached' })
  await expectBottom(pageOf(phone, 'FeedDetailPage').getByText(written)).toBeLessThan(812 - 60)
  await takeScreenshot(phone, 'comments, an answer that was sent')
})

test('a post that was opened for its comments shows them below its last lines', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301&comment_if_need=1')
  const bar = await phone.getByLabel('返回').boundingBox()
  const heading = phone.getByText(/^评论 \d+$/)
  // With a bar from 44 to 88, the heading would have to be above 148.
  await expect.poll(async () => (await heading.boundingBox())?.y).toBeLessThan(bar ? bar.y + bar.height + 60 : 0)
})

test('a double tap beside the board closes it, and reaches nothing beneath', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301')
  // Measured before the board opens, for the taps below go to this spot beside it.
  const { x, y } = await placeOf(phone.getByText('马跃进', { exact: true }).first())
  await phone.getByRole('button', { name: '表情' }).click()
  const field = phone.getByRole('textbox', { name: '评论' })
  await field.waitFor()
  await phone.waitForTimeout(500)
  await phone.mouse.dblclick(x + 5, y + 5, { delay: 20 })
  await field.waitFor({ state: 'detached' })
  // Time for a second page to open, should the second tap have come through.
  await phone.waitForTimeout(300)
  expect(await phone.locator('.page').count()).toBe(1)
  // The same spot does open a page once the board is gone, so the check above was not made on an
  // empty place.
  await phone.mouse.click(x + 5, y + 5)
  await expect.poll(() => phone.locator('.page').count()).toBe(2)
})
