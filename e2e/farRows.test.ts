/*
 * Sends lists to rows that are not in sight: a distant one by a button, and comments that have
 * just been written. A row must not only exist but stand at a sensible place on the screen.
 */
import { expect, test } from 'vitest'
import { openPhone, placeOf } from './openApp'

test('a list finds its way to a row that was never drawn, and puts it where it was wanted', async () => {
  const phone = await openPhone('KitPage?word=KTFlatList')
  const button = phone.getByText('去第 401 位')
  await button.scrollIntoViewIfNeeded()
  await button.click()
  const row = phone.getByText('第 401 位同行')
  await row.waitFor()
  // 300 points of stage, with the button above the list.
  const top = async () => ((await row.boundingBox())?.y ?? 0) - ((await button.boundingBox())?.y ?? 0)
  // More than 100 and less than 200 below the button is near the middle of the stage.
  await expect.poll(top).toBeGreaterThan(100)
  await expect.poll(top).toBeLessThan(200)
})

test('a list finds its way to a row that another has pushed down', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301&comment_if_need=1')
  const field = phone.getByRole('textbox', { name: '评论' })
  // Writes one comment, waits until the field has gone, and expects the new text between 68 and
  // 752 points from the top.
  const write = async (text: string) => {
    await field.fill(text)
    // A board that has just opened takes no tap.
    await phone.waitForTimeout(500)
    await phone.getByRole('button', { name: '发送' }).click()
    await field.waitFor({ state: 'detached' })
    const { y } = await placeOf(phone.getByText(text))
    expect(y).toBeGreaterThan(68)
    expect(y).toBeLessThan(812 - 60)
  }

  await phone.getByText(/^(友善发言|栖友一场)/).click()
  await write('最远的仓最该去')
  // The second reply button, so that the answer lands among comments already there.
  await phone.getByLabel('回复', { exact: true }).nth(1).click()
  await write('先去最远的那个仓')
})
