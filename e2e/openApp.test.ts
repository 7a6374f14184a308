import path from 'node:path'
import { createServer } from 'vite'
import { onTestFinished, test } from 'vitest'
import { openPage, takeScreenshot } from './openApp'

test('the development server shows the desk, with the app in its phone', async () => {
  const server = await createServer({
    // Of its own: a developer may have a server running.
    cacheDir: path.resolve('node_modules/.vite-e2e'),
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  })
  onTestFinished(() => server.close())
  await server.listen()

  const desk = await openPage(server.resolvedUrls?.local[0] ?? '', [1280, 900])
  // The first time its scripts are made on the way.
  await desk.frameLocator('iframe').getByLabel(/^点赞/).first().waitFor({ timeout: 120_000 })
  await takeScreenshot(desk, 'desk')
})
