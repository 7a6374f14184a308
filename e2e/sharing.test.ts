import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test('a post is shared from its card and from its pictures, and each share counts', async () => {
  const phone = await openPhone('MainFeedListV7')
  const share = phone.getByRole('button', { name: '分享' }).first()
  const count = async () => Number(await share.innerText())
  const before = await count()
  await share.click()
  await phone.getByText('复制链接').waitFor()
  await takeScreenshot(phone, 'share panel')
  await phone.getByText('复制链接').click()
  await expect.poll(count).toBe(before + 1)

  const host = phone.getByRole('dialog', { name: '分享' })
  await host.getByRole('button', { name: '取消' }).click()
  const pictures = phone.getByRole('dialog', { name: '图片' })
  await phone.getByLabel('图片1', { exact: true }).first().click()
  await pictures.getByRole('button', { name: '分享' }).click()
  await phone.getByText('微信好友').click()
  await host.getByRole('button', { name: '微信好友' }).click()
  await expect.poll(count).toBe(before + 2)
})

test('a post becomes a picture, whole', async () => {
  const phone = await openPhone('KitPage?word=FeedShotShare')
  await phone.getByText('打开').last().click()
  const download = phone.waitForEvent('download')
  await phone.getByText('保存图片').click()
  const file = await (await download).createReadStream()
  const bytes = Buffer.concat(await file.toArray())
  const { width, height } = await phone.evaluate(async data => {
    const image = Object.assign(new Image(), { src: `data:image/jpeg;base64,${data}` })
    await image.decode()
    return { width: image.naturalWidth, height: image.naturalHeight }
  }, bytes.toString('base64'))
  // Most of it lay outside of the screen.
  expect([width, height > 2400]).toEqual([(375 - 64) * 2, true])
})
