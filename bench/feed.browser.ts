import { expect } from 'vitest'
import { openPhone } from '../e2e/openApp'
import { row } from './row'

const count = 2000

row(`posts drawn at once while scrolling, of ${count}`, async () => {
  const phone = await openPhone('MainFeedListV7')
  await phone.route('**/home_feeds?*', async route => {
    const reply = await (await route.fetch()).json()
    const feeds = Array.from({ length: count }, (_, index) => ({
      ...reply.feeds[index % reply.feeds.length],
      id: index + 1,
    }))
    await route.fulfill({ json: { ...reply, feeds, remain: 0 } })
  })
  await phone.reload()

  const posts = phone.getByRole('button', { name: '评论' })
  await posts.first().waitFor()
  let most = await posts.count()
  await phone.mouse.move(180, 400)
  for (let turn = 0; turn < 15; turn++) {
    await phone.mouse.wheel(0, 2000)
    await phone.waitForTimeout(50)
    most = Math.max(most, await posts.count())
  }

  const scrolled = await phone.evaluate(() => Math.max(...[...document.querySelectorAll('*')].map(e => e.scrollTop)))
  expect(scrolled).toBeGreaterThan(10_000)
  // A plain list draws them all.
  return { app: most, bare: count }
})
