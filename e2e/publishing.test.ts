/*
 * Publishes and shares as a user would, and checks what comes of it. The poster is judged by the
 * log, which tells how often a picture was taken and handed on. The post and the mood are judged
 * by what stands in front once they are sent.
 */
import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'
import { front, loggedAs } from './openChecks'

test('two channels in haste share one picture of a poster', async () => {
  const phone = await openPhone('KitPage?word=ImageSharePanel')
  await phone.getByText('打开').first().click()
  const poster = phone.getByLabel('要分享的图片')
  // 375 less 52 on either side leaves 271 pixels; the poster has this width only once it is laid
  // out.
  await expect.poll(async () => (await poster.boundingBox())?.width).toBe(375 - 2 * 52)
  await takeScreenshot(phone, 'publishing, a poster')

  // The elements are looked up beforehand, so that both clicks fall into one run of script in the
  // page. Clicks sent one by one would leave the first picture time to be finished before the
  // second is asked for.
  const channels = await Promise.all(['微信好友', '朋友圈'].map(name => phone.getByText(name).elementHandle()))
  await phone.evaluate(channels => {
    for (const channel of channels) (channel as HTMLElement).click()
  }, channels)
  await expect.poll(() => loggedAs(phone, 'shareImageToChannel')).toHaveLength(2)
  expect(await loggedAs(phone, 'captureView')).toHaveLength(1)
})

test('a post with pictures, and a mood', async () => {
  const phone = await openPhone('MainFeedListV7')
  await front(phone).getByLabel('评论').first().waitFor()
  await phone.getByLabel('发布').click()
  await phone.getByLabel('添加图片').click()
  await phone.getByLabel('第 2 张').click()
  // The label holds the count, so this step also waits until the one picture is chosen.
  await phone.getByText('完成 (1/9)').click()
  await phone.getByRole('textbox', { name: '发布' }).fill('午休时拍的')
  await phone.getByRole('button', { name: '发布', exact: true }).last().click()
  await front(phone).getByText('午休时拍的').waitFor()
  await front(phone).getByText('发布成功').waitFor()
  await takeScreenshot(phone, 'publishing, a post with a picture')

  await phone.evaluate(() => window.phone?.open('MoodPublishDialog'))
  await front(phone).getByLabel('被暖到').click()
  await front(phone).getByLabel('心情').fill('同事把最后一块蛋糕留给了我')
  await takeScreenshot(phone, 'publishing, a mood')
  await front(phone).getByText('发布', { exact: true }).click()
  // Polled, as the mood has to be sent before the feed is in front again.
  await expect.poll(() => phone.evaluate(() => window.phone?.front())).toMatch(/^MainFeed/)
})
