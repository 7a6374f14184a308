/*
 * Walks through a company's page by its tabs and through the search among its jobs. Places are
 * measured before a change of tab and again after it; what was recorded is read from the log.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, placeOf, scroll, scrollTo, takeScreenshot } from './openApp'

test('a company: its jobs are where they were left, also after another tab', async () => {
  const phone = await openPhone('CompanyIndex?webcid=301&default_tab=2')
  // The fourth job of this name, far enough down to need scrolling.
  const job = phone.getByText('数据平台工程师').nth(3)
  await scrollTo(phone, job)
  const before = await placeOf(job)
  const tab = (name: string) => phone.getByRole('tab', { name, exact: true })
  // The height of the tab bar while the list is scrolled; the other tab must show it at the same
  // height.
  const bar = await placeOf(tab('职位'))

  await tab('点评').click()
  await phone.getByRole('tab', { name: '点评', selected: true }).waitFor()
  // The bar stays under the title.
  expect((await placeOf(tab('点评'))).y).toBe(bar.y)
  await takeScreenshot(phone, 'company home')

  await tab('职位').click()
  expect(await placeOf(job)).toEqual(before)
})

test('a job is recorded once, though its row is drawn anew on the way back', async () => {
  const phone = await openPhone('CompanyIndex?webcid=301&default_tab=2')
  const rows = phone.getByText('鹿栈数据·A轮·100-499人')
  await rows.first().waitFor()
  await scrollTo(phone, phone.getByText('没有更多职位了'))
  // Five times 800 back up, so that rows which had left the screen are drawn again.
  for (let turn = 0; turn < 5; turn++) await scroll(phone, 0, -800)
  const shown = await loggedAs(phone, 'job_card.show')
  const jobs = shown?.map(({ detail }) => (detail as { jid: number }).jid) ?? []
  // Guards the next check, which an empty or very short log would pass without proving anything.
  expect(jobs.length).toBeGreaterThan(50)
  // A set drops duplicates, so the sizes are equal only if no job was recorded twice.
  expect(new Set(jobs).size).toBe(jobs.length)
})

test('a company introduces itself, down to what is asked about it', async () => {
  const phone = await openPhone('CompanyIndex?webcid=301&default_tab=1')
  await scrollTo(phone, phone.getByText('看看大家怎么说'))
  await takeScreenshot(phone, 'company introduction')
})

test('a search among the jobs of a company', async () => {
  const phone = await openPhone('CompanyJobSearchPage?webcid=301')
  await phone.getByText('测试工程师').click()
  await phone.getByText('1-3年').first().waitFor()
  await phone.getByText('城市').click()
  await phone.getByText('广东-深圳').waitFor()
  await takeScreenshot(phone, 'company job search')
})
