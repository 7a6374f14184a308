/*
 * Opens rewarded videos from a page and follows what the page hears back. The first video is
 * skipped and closed, the second one is interrupted by going back and then resumed.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf } from './openApp'

test('a page opens a rewarded video, and hears of the reward and of the end', async () => {
  const phone = await openPhone('RewardVideosPage')
  const page = pageOf(phone, 'RewardVideosPage')
  const video = pageOf(phone, 'AdIncentiveVideo')
  await page.getByRole('button', { name: '可以跳过' }).first().click()
  await video.getByText('跳过').click()
  await video.getByText('获得 10 积分').waitFor()
  await video.getByText('关闭').click()
  // The numbers tell the order in which the events came: first the end of the video, then its
  // closing, both with the same reward.
  await page.getByText('2. CloseIncentiveVideo {"text":"获得 10 积分"}').waitFor()
  await page.getByText('1. IncentiveVideoEnd {"text":"获得 10 积分"}').waitFor()

  // Whoever goes back early is asked, and the video waits.
  await page.getByRole('button', { name: '先引导下载' }).last().click()
  const longer = pageOf(phone, 'MemberIncentiveVideo')
  const timeOf = () => longer.locator('video').evaluate((player: HTMLVideoElement) => player.currentTime)
  // Going back has to meet a video that is running, or its standing still would prove nothing.
  await expect.poll(timeOf).toBeGreaterThan(0.5)
  await phone.evaluate(() => window.phone?.back())
  await phone.getByText('放弃奖励并离开').waitFor()
  const before = await timeOf()
  await phone.waitForTimeout(500)
  expect(await timeOf()).toBe(before)
  await phone.getByText('继续观看').click()
  await longer.getByText('下载应用，奖励再加一份').waitFor()
})
