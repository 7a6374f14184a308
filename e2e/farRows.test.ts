import { expect, test } from 'vitest'
import { openPhone } from './openApp'

test('a list finds its way to a row that was never drawn, and puts it where it was wanted', async () => {
  const phone = await openPhone('KitPage?word=KTFlatList')
  const button = phone.getByText('去第 401 位')
  await button.scrollIntoViewIfNeeded()
  await button.click()
  const row = phone.getByText('第 401 位同行')
  await row.waitFor()
  // 300 points of stage, with the button above the list.
  const top = async () => ((await row.boundingBox())?.y ?? 0) - ((await button.boundingBox())?.y ?? 0)
  await expect.poll(top).toBeGreaterThan(100)
  await expect.poll(top).toBeLessThan(200)
})
