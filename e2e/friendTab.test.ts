/*
 * Scrolls the friend tab by small steps to see where its search bar comes to rest, then changes
 * tabs and expects the first post exactly where it was left.
 */
import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf, scroll, settle, takeScreenshot } from './openApp'

test('friend tab: a search bar that is half open snaps, and each tab comes back where it was', async () => {
  const phone = await openPhone('SearchTabsPage')
  const search = phone.getByText('搜索好友、同事和公司')
  const post = pageOf(phone, 'SearchTabsPage').getByLabel(/^评论/)
  const topOf = (view: Locator) => async () => (await placeOf(view)).y
  await post.first().waitFor()
  await settle(phone)

  const open = await topOf(search)()
  // The bar hides by 50 points. After 20, less than half, it snaps back open; a further 35 takes
  // it past the middle, and it closes.
  const hidden = open - 50
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 20)
  await expect.poll(topOf(search)).toBe(open)
  await scroll(phone, 0, 35)
  await expect.poll(topOf(search)).toBe(hidden)

  await scroll(phone, 0, 300)
  await settle(phone)
  const before = await topOf(post.first())()
  await phone.getByRole('tab', { name: '发现' }).click()
  await post.first().waitFor()
  await expect.poll(topOf(search)).toBe(hidden)
  await takeScreenshot(phone, 'friend tab, discoveries')
  await phone.getByRole('tab', { name: '好友' }).click()
  await expect.poll(topOf(post.first())).toBe(before)
})
