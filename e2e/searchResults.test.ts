/*
 * Checks that lists of results keep their place, and that the words above them give way and
 * return. Places are taken before an action and compared after it, once the wait for the new state
 * is over. The two tests open different pages of results.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf, placeOf, scroll, takeScreenshot } from './openApp'

test('words that narrow a search make room while its list is scrolled down, and come back at once', async () => {
  const phone = await openPhone('SearchListByKey?title=人脉&search_type=contact&search_keyword=设计')
  const tag = phone.getByText('同城')
  // Rounded, so that fractions of a pixel do not spoil the comparison with the first place.
  const top = async () => Math.round((await tag.boundingBox())?.y ?? 0)
  await tag.waitFor()
  const first = await top()

  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 300)
  await expect.poll(top).toBeLessThan(first - 30)
  // Only half of the way back: the list is still about 150 pixels down, and yet the words must be
  // in their first place.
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

test('results are where they were left, after another tab and after what was opened from them', async () => {
  const phone = await openPhone('BigSearchResult?keyword=盐粒&ptype=job')
  const results = pageOf(phone, 'BigSearchResult')
  const job = results.getByText('音画·B轮').nth(5)
  await job.waitFor()
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 700)
  const before = await placeOf(job)

  const tab = (name: string) => results.getByRole('tablist').getByText(name, { exact: true }).click()
  await tab('找人')
  await results.getByText('唐小满').waitFor()
  await tab('职位')
  expect(await placeOf(job)).toEqual(before)

  // Clicked by its coordinates, since a click on the element itself might scroll it into view
  // first and so change the place that is compared below.
  await phone.mouse.click(before.x, before.y)
  await pageOf(phone, 'JobDetailMain').waitFor()
  await phone.keyboard.press('Escape')
  await pageOf(phone, 'JobDetailMain').waitFor({ state: 'detached' })
  // The details have been closed by now, so this is the list as it was uncovered.
  expect(await placeOf(job)).toEqual(before)
})
