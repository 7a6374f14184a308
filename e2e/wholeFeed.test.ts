/*
 * Scrolls the home feed down to its closing text, which takes eight logged `home_feeds` entries.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scrollTo, takeScreenshot } from './openApp'

test('a feed has an end', async () => {
  const phone = await openPhone('MainFeedListV7')
  const posts = phone.getByLabel(/^评论/)
  await posts.first().waitFor()
  const end = phone.getByText('暂无更多内容，稍后再来吧')
  await scrollTo(phone, end)
  await end.scrollIntoViewIfNeeded()
  await takeScreenshot(phone, 'home, the end')
  expect(await loggedAs(phone, 'home_feeds')).toHaveLength(8)
  // Counts the posts in the tree at the end, so a list that piles up all it has loaded would go
  // over the limit.
  expect(await posts.count()).toBeLessThan(40)
})
