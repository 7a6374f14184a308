import { createServer } from 'vite'
import { expect, onTestFinished, test } from 'vitest'
import { openPage, openPhone, takeScreenshot } from './openApp'

test('the development server shows the desk, with the app in its phone', async () => {
  const server = await createServer({ configFile: 'e2e/vite.config.mts' })
  onTestFinished(() => server.close())
  await server.listen()

  const desk = await openPage(server.resolvedUrls?.local[0] ?? '', [1280, 900])
  // Its modules come one by one, and the first time they are made on the way.
  await desk.frameLocator('iframe').getByLabel('点赞').first().waitFor({ timeout: 45_000 })
  await takeScreenshot(desk, 'desk')
})

test('a like on the detail page shows in the feed', async () => {
  const phone = await openPhone('MainFeedListV7')
  const like = phone.getByLabel(/^(取消)?点赞$/).first()
  const before = await like.textContent()

  await phone.getByLabel('评论').first().click()
  await phone.getByText('动态详情').waitFor()
  await phone
    .getByLabel(/^(取消)?点赞$/)
    .last()
    .click()
  await phone.getByLabel('返回').click()

  await expect.poll(() => like.textContent()).not.toBe(before)
  await takeScreenshot(phone, 'feed')
})
