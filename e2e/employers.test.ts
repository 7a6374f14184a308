/*
 * Follows what the employer board records as it is scrolled: a few rows at first, more than ten at
 * its end, and never more than its 40.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scroll, scrollTo } from './openApp'

test('the employer board is read to its end: its rows count as seen one after the other', async () => {
  const phone = await openPhone('HotPostsListV7?display=page&tab_id=zal_company')
  const seen = async () => (await loggedAs(phone, 'worth_company_list.company.show'))?.length ?? 0
  await phone.getByText('雇主指数').first().waitFor()
  await expect.poll(seen).toBeGreaterThan(2)
  // Fails if all rows were recorded on opening.
  expect(await seen()).toBeLessThan(10)
  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 300)
  await scrollTo(phone, phone.getByText('看看下一个榜单'))
  await phone.getByText('40', { exact: true }).waitFor()
  await expect.poll(seen).toBeGreaterThan(10)
  expect(await seen()).toBeLessThanOrEqual(40)
})
