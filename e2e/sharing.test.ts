/*
 * Checks the pictures that are made for sharing. A post is saved as a file, whose size is read by
 * decoding it in the browser. A poster is sent to two channels at once, and the log tells how many
 * pictures that took.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, takeScreenshot } from './openApp'

test('a post becomes a picture, whole', async () => {
  const phone = await openPhone('KitPage?word=FeedShotShare')
  await phone.getByText('打开').last().click()
  // Listening starts before the click, or a quick download could be missed; the promise is awaited
  // only later.
  const download = phone.waitForEvent('download')
  await phone.getByText('保存图片').click()
  const file = await (await download).createReadStream()
  const bytes = Buffer.concat(await file.toArray())
  // Bytes travel into the page as base64 text. The decoded width should be 375 less 64, doubled:
  // 622 pixels.
  const { width, height } = await phone.evaluate(async data => {
    const image = Object.assign(new Image(), { src: `data:image/jpeg;base64,${data}` })
    await image.decode()
    return { width: image.naturalWidth, height: image.naturalHeight }
  }, bytes.toString('base64'))
  // Most of it lay outside of the screen.
  expect([width, height > 2400]).toEqual([(375 - 64) * 2, true])
})

test('two channels in haste share one picture of a poster', async () => {
  const phone = await openPhone('KitPage?word=ImageSharePanel')
  await phone.getByText('打开').first().click()
  const poster = phone.getByLabel('要分享的图片')
  await expect.poll(async () => (await poster.boundingBox())?.width).toBe(375 - 2 * 52)
  await takeScreenshot(phone, 'sharing, a poster')

  const channels = await Promise.all(['微信好友', '朋友圈'].map(name => phone.getByText(name).elementHandle()))
  // Both clicks happen in one run of script, so the second channel asks before the first picture
  // can be ready.
  await phone.evaluate(channels => {
    for (const channel of channels) (channel as HTMLElement).click()
  }, channels)
  await expect.poll(() => loggedAs(phone, 'shareImageToChannel')).toHaveLength(2)
  // Read once both channels have their picture, so that a second capture would be in the log by
  // then.
  expect(await loggedAs(phone, 'captureView')).toHaveLength(1)
})
