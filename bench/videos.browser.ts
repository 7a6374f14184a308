import { once } from 'es-toolkit'
import type { Page, Route } from 'playwright-core'
import { expect } from 'vitest'
import { openPhone } from '../e2e/openApp'
import { row } from './row'
import { watchDrawing } from './watchDrawing'

const count = 200

/** Every post has a video that starts by itself when it is in the middle of the screen, as those of ads do. */
async function giveVideos(route: Route) {
  const reply = await (await route.fetch()).json()
  const { common, style1 } = reply.feeds[0]
  const video = {
    url: '/videos/office.webm',
    cover_url: '/videos/office.webp',
    duration: 9000,
    w: 480,
    h: 270,
    mode: 0,
  }
  const feeds = Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    config: { is_ad: 1, show_action_bar: 1 },
    common,
    style1: { ...style1, text: `第 ${index + 1} 条`, imgs: undefined, video },
  }))
  await route.fulfill({ json: { ...reply, feeds, remain: 0 } })
}

const playersOutOfSight = (phone: Page) =>
  phone.evaluate(() => {
    const places = [...document.querySelectorAll('video')].map(video => video.getBoundingClientRect())
    return places.filter(({ top, bottom }) => bottom <= 0 || top >= innerHeight).length
  })

const scrollAll = once(async () => {
  const phone = await openPhone('MainFeedListV7')
  await phone.route('**/home_feeds?*', giveVideos)
  await watchDrawing(phone)
  await phone.getByText('第 1 条', { exact: true }).waitFor()
  await phone.mouse.move(180, 400)

  const last = phone.getByText(`第 ${count} 条`, { exact: true })
  while (!(await last.count())) {
    await phone.mouse.wheel(0, 400)
    await phone.waitForTimeout(50)
    await expect.poll(() => playersOutOfSight(phone)).toBe(0)
  }
  return phone.evaluate(() => ({ drawn, mostPlayers }))
})

row(
  `players at once while ${count} videos scroll by`,
  async () => {
    const { drawn, mostPlayers } = await scrollAll()
    expect(drawn.VideoSurface, 'videos have played').toBeGreaterThan(count / 4)
    // A plain card keeps one of its own.
    return { app: mostPlayers, bare: count }
  },
  1,
)

row(
  'cards drawn while they do',
  async () => {
    const { drawn } = await scrollAll()
    return { app: drawn.FeedPostCard ?? 0, bare: count }
  },
  // On a busy machine the list lets go of a few near its edge, and draws them again.
  count * 1.1,
)
