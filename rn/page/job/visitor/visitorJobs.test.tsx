/*
 * Opens the visitor's job list in a simulated host and checks what a tap on a job leads to, with
 * and without a pending registration, and how damaged replies are borne.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const visitor = { account: 'visitor' } as const

test('a visitor sees jobs; a tap on one offers the way to the login', async () => {
  const page = await openPage('JobDetailSlideList', visitor)
  fireEvent.click(await page.findByText('后端工程师'))
  fireEvent.click(await page.findByText('取消'))
  // A second job is tapped after the cancel, which shows that the prompt can be opened again.
  fireEvent.click(page.getByText('数据产品经理'))
  fireEvent.click(await page.findByText('去登录'))
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.includes('logout'))).toBe(true)
  // The login is left to the host: no other page has come to the front.
  expect(page.host.pages.front?.react_id).toBe(page.react_id)
})

test('whoever waits for the registration is not sent to the login', async () => {
  const route = 'JobDetailSlideList?isRegisterBrowseV2Enabled=true&isRegisterPendingVisitor=true'
  const page = await openPage(route, visitor)
  fireEvent.click(await page.findByText('后端工程师'))
  await page.findByText('注册审核中')
  // Checked after the other dialog has appeared, so the absence is not merely a matter of time.
  expect(page.queryByText('去登录')).toBeNull()
})

testDamagedReplies('visitor_jobs', answer => openPage('JobDetailSlideList', { ...visitor, answer }))
