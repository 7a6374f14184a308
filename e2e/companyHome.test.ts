import { expect, test } from 'vitest'
import { openPhone, placeOf, scrollTo, takeScreenshot } from './openApp'

test('a company: its jobs are where they were left, also after another tab', async () => {
  const phone = await openPhone('CompanyIndex?webcid=301&default_tab=2')
  const job = phone.getByText('数据平台工程师').nth(3)
  await scrollTo(phone, job)
  const before = await placeOf(job)
  const tab = (name: string) => phone.getByRole('tab', { name, exact: true })
  const bar = await placeOf(tab('职位'))

  await tab('点评').click()
  await phone.getByText('在职与离职员工的点评').waitFor()
  // The bar stays under the title.
  expect((await placeOf(tab('点评'))).y).toBe(bar.y)
  await takeScreenshot(phone, 'company home')

  await tab('职位').click()
  expect(await placeOf(job)).toEqual(before)
})
