import { createServer } from 'vite'
import { onTestFinished, test } from 'vitest'
import { openPage, takeScreenshot } from './openApp'

test('the development server shows the desk, with the app in its phone', async () => {
  const server = await createServer({ configFile: 'e2e/vite.config.mts' })
  onTestFinished(() => server.close())
  await server.listen()

  const desk = await openPage(server.resolvedUrls?.local[0] ?? '', [1280, 900])
  // Its modules come one by one, and the first time they are made on the way.
  await desk.frameLocator('iframe').getByLabel('点赞').first().waitFor({ timeout: 120_000 })
  await takeScreenshot(desk, 'desk')
})
