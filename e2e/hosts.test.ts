/*
 * Checks two ends of what a host gives to the feed: a post written in the host appears there, and
 * a host without its methods still shows posts that can be liked.
 */
import { expect, test } from 'vitest'
import { openPhone } from './openApp'
import { front, loggedAs, openChecks, press } from './openChecks'

test('what is written in the host stands at the top of the feed', async () => {
  const phone = await openChecks()
  await press(phone, '发动态')
  await phone.getByRole('textbox', { name: '发动态' }).fill('今天第一次用新版本。')
  await phone.getByRole('button', { name: '发布' }).click()
  // Opened before the host has noted the post, the feed could load without it.
  await expect.poll(() => loggedAs(phone, 'host/publish')).toHaveLength(1)
  await phone.evaluate(() => window.phone?.open('MainFeedListV7'))
  await front(phone).getByText('今天第一次用新版本。').waitFor()
})

test('a host that lends nothing at all still shows the feed', async () => {
  const phone = await openChecks()
  // This first phone only tells which methods there are; the second is opened without them.
  const without = (await phone.evaluate(() => window.phone?.methods)) ?? []
  const bare = await openPhone('MainFeedListV7', { version: '4.9.0', without })
  await bare.getByLabel('评论').first().waitFor()
  await bare.getByLabel('点赞').first().click()
})
