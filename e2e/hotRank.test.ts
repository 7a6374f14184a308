/*
 * Goes through the tabs of the hot list and compares places on the screen before and after, to
 * show that each tab keeps its own. The outer bar holds 热帖, and the inner bar of the AI ranks
 * moves up towards its place when their list is scrolled.
 */
import { expect, test } from 'vitest'
import { openPhone, scroll, takeScreenshot } from './openApp'

test('the hot list: each tab is where it was left, and the bar of the AI ranks takes the place of the first', async () => {
  const phone = await openPhone('HotPostsListV7?hosttype=702')
  const tab = (name: string) => phone.getByRole('tab', { name })
  const topOf = async (name: string) => (await tab(name).boundingBox())?.y ?? 0

  const title = phone.getByText('正在热议')
  await phone.getByText('一位仓储总监说：先去站半个小时').waitFor()
  const bar = await topOf('热帖')
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 300)
  const left = await title.boundingBox()
  expect(await topOf('热帖')).toBe(bar)

  await tab('AI 热度榜').click()
  // A tab without a box counts as 0 in topOf, which would pass as less than the limit below.
  await tab('今日最热').waitFor()
  await phone.getByRole('button', { name: /点赞/ }).first().waitFor()
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 500)
  await expect.poll(() => topOf('今日最热')).toBeLessThan(bar + 47)
  const post = phone.getByText('从搬货到管十一个仓，我只学会了一件事').last()
  const place = await post.boundingBox()
  await takeScreenshot(phone, 'hot list, AI ranks')

  // A part that was never seen begins at the top, under both bars.
  await tab('办公助手').click()
  await expect.poll(() => topOf('办公助手')).toBeGreaterThan(bar + 40)
  await tab('今日最热').click()
  await expect.poll(() => post.boundingBox()).toEqual(place)

  await phone.mouse.move(180, 500)
  // The list went down by 500, so 2000 is more than enough to reach its top and the outer tabs
  // again.
  await scroll(phone, 0, -2000)
  await tab('热帖').click()
  await expect.poll(() => title.boundingBox()).toEqual(left)
})
