/*
 * Opens the marketing home under two accounts and presses follow: the member ends up following,
 * while the seller gets a toast and his button stays as it was.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['of somebody else', 'member', '已关注', undefined],
  ['of his own', 'seller', '关注', '不能关注自己'],
] as const)('a member follows the marketing home %s', async (_whose, account, state, reason) => {
  const page = await openPage('MarketingHomePage?uid=1033', { account })
  const follow = await page.findByText('关注')
  await page.findByText(/^新上线的品牌健康度报告|^发布会脚本/)
  passTime(1000)
  fireEvent.click(follow)
  // The seller's button ends with the words it began with, so the last check proves something only
  // after the request and the toast.
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.includes('change_follow_status'))).toBe(true)
  await expect.poll(() => page.host.overlays.toast?.text).toBe(reason)
  await page.findByText(state)
})

testDamagedReplies(answer => openPage('MarketingHomePage?uid=1033', { answer }))
