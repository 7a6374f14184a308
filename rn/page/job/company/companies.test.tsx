/*
 * Drives the company page through a simulated host, and the store once without a page. Replies can
 * be held back or turned into errors by the answer function, the clicks and host events follow,
 * and the checks read the visible text, the page opened in front or the host's log. Much of what
 * they wait for arrives asynchronously, hence the polling.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CompanyTabStore } from '@/page/job/company/CompanyTabStore'

const end = '- 我是有底线的 -'

test('tabs in haste: the companies are those of the last one', async () => {
  // Replaced by the promise's own resolve, so the test decides when the held reply arrives.
  let letCome = () => {}
  const signal = new Promise<void>(resolve => {
    letCome = resolve
  })
  const page = await openPage('HiringCompaniesPage', {
    // Only paths with same_trade wait for the signal; the other replies pass at once, so the tab
    // clicked second is answered first.
    answer: (path, reply) => (path.includes('same_trade') ? signal.then(() => reply) : reply),
  })
  fireEvent.click(await page.findByText('同行公司'))
  fireEvent.click(page.getByText('新锐公司'))
  await page.findByText('檐下三杯')
  // No more than three: the end is plain to see.
  expect(page.queryByText(end)).toBeNull()

  // The late reply arrives now, after the newer tab is on screen, and must not take its place.
  await act(async () => letCome())
  fireEvent.click(page.getByText('鹿栈数据'))
  await expect.poll(() => page.host.pages.front?.req).toMatchObject({ component: 'CompanyIndex', default_tab: 2 })
  expect(page.queryByText(end)).toBeNull()

  fireEvent.click(page.getByText('同行公司'))
  await page.findByText(end)
  fireEvent.click(page.getByText('外资公司'))
  await page.findByText('暂无热招公司职位~')
})

test('a ranking is about the companies alone, and leads to what their people say', async () => {
  const page = await openPage('HiringCompaniesPage', { job_company_tab_ab: '1' })
  await page.findAllByText(/^\d+个职位$/)
  expect(page.getByText('后端工程师')).toBeTruthy()
  fireEvent.click(page.getByText('薪资榜'))
  // The rows arrive after the click, so their number is polled until at least four are there.
  await expect.poll(() => page.queryAllByText('看点评').length).toBeGreaterThan(3)
  expect(page.queryByText('后端工程师')).toBeNull()
  fireEvent.click(page.getByText('鹿栈数据'))
  await expect.poll(() => page.host.pages.front?.req).toMatchObject({ default_tab: 6 })
})

test.each([
  ['android', { from: 'native' }, 1],
  ['android', {}, 0],
  ['ios', {}, 1],
] as const)('on %s a return told with %j is recorded %i times', async (platform, sender, times) => {
  const page = await openPage('HiringCompaniesPage', { platform })
  await page.findAllByText(/^\d+个职位$/)
  const returns = () => page.host.log.entries.filter(({ title }) => title.endsWith('company_tab.all.show'))
  // Entries logged while the page opened are subtracted later.
  const before = returns().length
  page.host.raise('action.to.webview', { action: 'global_info_changed', ...sender, data: {} })
  // This second event names its sender and counts on both platforms: on android without a sender
  // first, the difference is 0 + 1 = 1.
  page.host.raise('action.to.webview', { action: 'global_info_changed', from: 'native', data: {} })
  await expect.poll(() => returns().length - before).toBe(times + 1)
})

test('who holds the store loads pages and tabs by it, and hears when one fails', async () => {
  let isDown = false
  const answer = (_path: string, reply: unknown) => (isDown ? { result: 'error', error_msg: '服务忙' } : reply)
  await openPage(null, { answer })
  const store = new CompanyTabStore()
  const stop = store.init()
  await expect.poll(() => store.loader_status).toBe('success')
  await store.getCompanyJobList({ page: 1, tab_index: 0 })
  expect(store).toMatchObject({ page: 1, remain: 2, list: { length: 10 } })

  isDown = true
  const failed = store.getCompanyJobList({ page: 0, tab_index: 2 })
  // An async method runs synchronously up to its first await, so the loading state can be checked
  // before the rejection is.
  expect(store.loader_status).toBe('loading')
  await expect(failed).rejects.toMatchObject({ message: '服务忙' })
  stop()
})

testDamagedReplies('recommend/init', answer => openPage('HiringCompaniesPage', { answer }))
