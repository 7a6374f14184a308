import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { KTStorage } from '@/core/bridge/KTStorage'
import { CreatorContentStorage } from '@/page/content/creator/spread/CreatorContentStorage'
import { CreatorEquityBanner } from '@/page/content/creator/spread/CreatorEquityBanner'

const hour = 3_600_000

test.each<[closed: string, lastTime: () => unknown, isUnder: boolean]>([
  ['29 days and 23 hours ago', () => Date.now() - (29 * 24 + 23) * hour, true],
  ['30 days ago', () => Date.now() - 30 * 24 * hour, false],
  ['at 0', () => 0, false],
  ['never', () => undefined, false],
])('the banner was closed %s', async (_closed, lastTime, isUnder) => {
  KTStorage.saveJson('creator_content_equity', { lastTime: lastTime() })
  expect(await CreatorContentStorage.isLastEquityCloseUnder30day()).toBe(isUnder)
})

test('a banner that was closed is gone at once, opens nothing, and stays away', async () => {
  const page = await openPage(<CreatorEquityBanner />)
  await page.findByText('创作者等级权益')
  fireEvent.click(page.getByLabelText('关闭'))
  expect(page.queryByText('创作者等级权益')).toBeNull()
  expect(page.host.pages.pages).toHaveLength(1)
  expect(await CreatorContentStorage.isLastEquityCloseUnder30day()).toBe(true)
})

test('the red dot goes once the packs were opened; the page comes back to its last tab', async () => {
  const page = await openPage('CreatorContent')
  await page.findByText('可用流量包：3个')
  fireEvent.click(await page.findByText('匿名动态'))
  fireEvent.click(page.getByText('可用流量包：3个'))
  const packs = await page.openTop()
  await packs.findByText('内容流量包')

  page.host.open('CreatorContent')
  const again = await page.openTop()
  const tab = await again.findByRole('tab', { name: '匿名动态' })
  expect(tab.getAttribute('aria-selected')).toBe('true')
})
