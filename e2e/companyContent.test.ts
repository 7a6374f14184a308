/*
 * Looks at two tabs of a company's page: posts that load while scrolling and keep their place, and
 * the posts of its people beneath a ranking.
 */
import { expect, test } from 'vitest'
import { openPhone, placeOf, scrollTo, takeScreenshot } from './openApp'

test('posts about a company go on page by page, and are where they were left', async () => {
  const phone = await openPhone('CompanyIndex?webcid=301&default_tab=7')
  const tab = (name: string) => phone.getByRole('tab', { name, exact: true })
  await tab('匿名').waitFor()
  await tab('点评').last().click()
  const post = phone.getByText('（30）')
  await scrollTo(phone, post)
  const before = await placeOf(post)
  await takeScreenshot(phone, 'posts about a company')

  await tab('职位').click()
  // Without this wait, the places could be compared before the other tab was ever shown.
  await phone.getByRole('tab', { name: '职位', selected: true }).waitFor()
  await tab('精选').click()
  // Read once and not polled: the post must be in its old place at once.
  expect(await placeOf(post)).toEqual(before)
})

test('what the people of a company post, under their ranking', async () => {
  const phone = await openPhone('CompanyIndex?webcid=302&default_tab=3')
  await phone.getByText('员工贡献积分榜').waitFor()
  await phone.getByRole('tab', { name: '图文' }).click()
  await phone.getByText('林晚').last().waitFor()
  await takeScreenshot(phone, 'posts of colleagues')
})
