/*
 * Drives the creator pages as a member would: openPage opens one with chosen replies, the tests
 * click on visible texts, and the host's log and page stack show what came of it. Outcomes are
 * awaited or polled, because replies and navigation come later than the click. The calls at the
 * end pair a piece of a request's name with the page that has to cope with its damaged replies.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'

test('a member becomes a creator, finds something to write about, and all topics', async () => {
  const page = await openPage('CreatorCenter', { account: 'newcomer' })
  fireEvent.click(await page.findByText('开通创作者中心'))
  await page.findByText('当前等级')

  const ideas = within((await page.findByText('创作灵感')).parentElement as HTMLElement)
  const all = ideas.getByText('查看全部')
  // Two clicks in a row have to count as one: the log is compared below with a single click
  // record.
  fireEvent.click(all)
  fireEvent.click(all)
  await expect.poll(() => page.host.pages.front?.target).toBe('GossipTopicsSquare')
  page.host.pages.close()
  const records = page.host.log.entries.filter(({ title }) => title === 'creator_homepage_topic')
  // The same title may carry other actions too, so the clicks are picked out before comparing.
  const clicks = records.map(({ detail }) => detail).filter(detail => (detail as { action: string }).action === 'click')
  expect(clicks).toEqual([{ action: 'click', area: 'all_topic' }])
})

test('a right is opened once, and its badge goes', async () => {
  const page = await openPage('CreatorCenter')
  await page.findByLabelText('可以开通')
  fireEvent.click(page.getByText('内推服务'))
  const open = await page.findByText('立即开通')
  fireEvent.click(open)
  fireEvent.click(open)
  await page.findByText('已开通')
  expect(page.queryByLabelText('可以开通')).toBeNull()
  expect(page.host.log.entries.filter(({ title }) => title.includes('referral/open'))).toHaveLength(1)
})

test('an expired login opens no right', async () => {
  const page = await openPage('CreatorCenter', {
    // Only the request that opens the right is refused. Other replies pass unchanged, so the page
    // and the sheet still load.
    answer: (path, reply) => (path.includes('referral/open') ? { result: 'error', error_code: 20002 } : reply),
  })
  fireEvent.click(await page.findByText('内推服务'))
  fireEvent.click(await page.findByText('立即开通'))
  // Wait for the request first. Before it is sent the button isn't busy either, and the next poll
  // could pass too early.
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.includes('referral/open'))).toBe(true)
  await expect.poll(() => page.getByText('立即开通').closest('[aria-busy="true"]')).toBeNull()
  expect(page.queryByText('已开通')).toBeNull()
  expect(page.getByLabelText('可以开通')).toBeTruthy()
})

test('the way to the wallet follows the tab of the income', async () => {
  const page = await openPage('CreatorIncome')
  await page.findAllByText('内容收益分成')
  fireEvent.click(page.getByText('活动红包'))
  fireEvent.click(page.getByText('查看红包'))
  await expect.poll(() => page.host.pages.front?.target).toContain('my-wallet/activity')
})

testDamagedReplies('creator_center', answer => openPage('CreatorCenter', { answer }))
testDamagedReplies('feed/v5/submitted', answer => openPage('CreatorContent', { answer }))
testDamagedReplies('creator_submitted', answer => openPage('CreatorSpreadFeeds', { answer }))
testDamagedReplies('revenue/list', answer => openPage('CreatorIncome', { answer }))
