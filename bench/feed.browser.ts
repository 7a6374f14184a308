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

  const posts = phone.getByRole('button', { name: /^评论/ })
  await posts.first().waitFor()
  await phone.mouse.move(180, 400)
  let most = 0
  // A busy machine makes the rows slowly, and the list is as long as they are.
  const scrollOn = async () => {
    await phone.mouse.wheel(0, 2000)
    most = Math.max(most, await posts.count())
    return phone.evaluate(() => Math.max(...[...document.querySelectorAll('*')].map(e => e.scrollTop)))
  }
  await expect.poll(scrollOn, { timeout: 60_000 }).toBeGreaterThan(10_000)

  // A plain list draws them all.
  return { app: most, bare: count }
})
