import { expect, test } from 'vitest'
import { loggedAs, openPhone, scroll, takeScreenshot } from './openApp'

test('words that narrow a search make room while its list is scrolled down, and come back at once', async () => {
  const phone = await openPhone('SearchListByKey?title=人脉&search_type=contact&search_keyword=设计')
  const tag = phone.getByText('同城')
  const top = async () => Math.round((await tag.boundingBox())?.y ?? 0)
  await tag.waitFor()
  const first = await top()

  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 300)
  await expect.poll(top).toBeLessThan(first - 30)
  await scroll(phone, 0, -150)
  await expect.poll(top).toBe(first)
  await takeScreenshot(phone, 'search people')

  // What narrows the list begins at its top, with the words in their place.
  await scroll(phone, 0, 300)
  await scroll(phone, 0, -150)
  await tag.click()
  await phone.getByRole('checkbox', { name: '同城', checked: true }).waitFor()
  expect(await top()).toBe(first)
  expect(await loggedAs(phone, 'search_result_tag')).toHaveLength(1)
})
