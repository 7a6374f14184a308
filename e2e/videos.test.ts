/*
 * Follows one video from its card to the full screen and back, and takes the player's clock as the
 * sign that it goes on instead of starting over.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf } from './openApp'

test('a video plays in its card, goes on in the full screen, and in the card again', async () => {
  const page = await openPhone('KitPage?folder=page/post/video')
  const video = page.locator('video')
  const timeOf = () => video.evaluate((player: HTMLVideoElement) => player.currentTime)

  await page.getByLabel('播放视频').first().click()
  await expect.poll(timeOf).toBeGreaterThan(1)
  await page.getByLabel('全屏播放').first().click()
  await pageOf(page, 'CommonVideoPlayerFullScreen').locator('video').waitFor()
  await expect.poll(timeOf).toBeGreaterThan(1.5)
  // The card gives up its player while the full screen has one.
  expect(await video.count()).toBe(1)

  await page.evaluate(() => window.phone?.back())
  // The old player has to be gone first, or `timeOf` could read its clock.
  await video.waitFor({ state: 'detached' })
  await page.getByLabel('播放视频').first().click()
  await expect.poll(timeOf).toBeGreaterThan(1.5)
})
