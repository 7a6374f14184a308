/*
 * Checks the pages about company spaces: what is recorded while scrolling, where a visitor lands,
 * and whether a fixed row hides the end of a list.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scroll, scrollTo } from './openApp'

test('companies are recorded when they are seen, and one is followed by a long press', async () => {
  const phone = await openPhone('HotCompanyPage')
  const company = phone.getByText('鹿栈数据', { exact: true })
  await company.waitFor()
  const countSeen = async () => (await loggedAs(phone, 'hot_company_card'))?.length ?? 0
  await expect.poll(countSeen).toBeGreaterThan(5)
  const seen = await countSeen()
  // Between 6 and 11 cards at first: those in view are recorded, and not the whole list.
  expect(seen).toBeLessThan(12)
  await phone.mouse.move(230, 500)
  await scroll(phone, 0, 900)
  await expect.poll(countSeen).toBeGreaterThan(seen)

  await scroll(phone, 0, -900)
  // Holding the button down for 900 ms makes this a long press and not a tap.
  await company.click({ delay: 900 })
  await phone.getByText('关注', { exact: true }).click()
  await phone.getByText('我关注的企业空间').click()
  await phone.getByText('1家公司').waitFor()
})

test('who comes for a post of a space begins at its posts', async () => {
  const phone = await openPhone('CompanyDetailPage?webcid=301&top_content_id=51301')
  const head = phone.getByRole('heading', { name: '鹿栈数据' })
  await head.waitFor()
  const top = async () => (await head.boundingBox())?.y ?? 0
  // A heading above the upper edge has a negative y, so the page has scrolled past it by itself.
  await expect.poll(top).toBeLessThan(0)
  await phone.getByRole('tab', { name: '动态' }).click({ trial: true })
})

test('the points of employees, with the own row over the end', async () => {
  const phone = await openPhone('EmployeePointsRankPage?webcid=302&list_type=total')
  await phone.getByText('赚积分').waitFor()
  const end = phone.getByText('更多榜单位置虚位以待～')
  await scrollTo(phone, end)
  // A trial click taps nothing, but fails if something else covers the text; the own row must
  // therefore leave the end free.
  await end.click({ trial: true })
})
