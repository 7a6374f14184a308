/*
 * Follows a company from the search results to the posts about it, where the same text must unfold
 * and survive a filter by time.
 */
import { test } from 'vitest'
import { openPhone, pageOf, takeScreenshot } from './openApp'

test('what is said about a company folds among the results, and leads to the posts in which members say it', async () => {
  const phone = await openPhone('BigSearchResult?keyword=鹿栈')
  const results = pageOf(phone, 'BigSearchResult')
  await results.getByText('更多', { exact: true }).click()
  // The text may also stand in a part that is hidden, so only what is visible counts.
  const said = results.getByText('鹿栈数据招后端工程师').filter({ visible: true })
  await said.waitFor()
  await takeScreenshot(phone, 'a company in the community')

  // There it unfolds, to its last words.
  await results.getByText('更多', { exact: true }).filter({ visible: true }).click()
  await results.getByText(/一件没做好的事。$/).waitFor()
  await results.getByText('发布时间').click()
  await phone.getByText('1年内').click()
  await said.waitFor()
})
