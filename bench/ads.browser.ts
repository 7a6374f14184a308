/*
 * Scrolls a phone's feed of posts and ads to its end and reports how often their cards were drawn
 * on the way, against one drawing for each. The feed comes from a rewritten server reply, and the
 * counts from the page's `drawn` record. Both rows read the same scroll, so the second adds no
 * work of its own.
 */
import { once } from 'es-toolkit'
import type { Route } from 'playwright-core'
import { expect } from 'vitest'
import { openPhone } from '../e2e/openApp'
import { row } from './row'
import { watchDrawing } from './watchDrawing'

const posts = 200
const ads = 20
const kinds = [2, 33]

/** After each ten posts an ad follows. */
async function giveAds(route: Route) {
  const reply = await (await route.fetch()).json()
  const { common, style1 } = reply.feeds[0]
  const config = { show_action_bar: 1 }
  const post = (id: number) => ({ id, config, common, style1: { ...style1, text: `第 ${id} 条` } })
  const ad = (number: number) => ({
    id: `ad_${number}`,
    newAdStyle: { template_id: kinds[number % kinds.length], title: `第 ${number} 个广告`, img_list: style1.imgs },
  })
  // Post 30 is divisible by 200 / 20 = 10, so ad 3 follows it; post 200 brings ad 20, the last
  // entry of the feed.
  const feeds = Array.from({ length: posts }, (_, index) => post(index + 1)).flatMap(entry =>
    entry.id % (posts / ads) ? [entry] : [entry, ad(entry.id / (posts / ads))],
  )
  await route.fulfill({ json: { ...reply, feeds, remain: 0 } })
}

/** On a busy machine the list lets go of a few rows near its edge, and draws them again. */
const redrawn = 1.1

const scrollAll = once(async () => {
  const phone = await openPhone('MainFeedListV7')
  await phone.route('**/home_feeds?*', giveAds)
  await watchDrawing(phone)
  await phone.getByText('第 1 条', { exact: true }).waitFor()
  await phone.mouse.move(180, 400)
  const last = phone.getByText(`第 ${ads} 个广告`)
  // The last ad has no element until the list has come near it, so its presence ends the
  // scrolling.
  while (!(await last.count())) {
    await phone.mouse.wheel(0, 400)
    await phone.waitForTimeout(50)
  }
  return phone.evaluate(() => drawn)
})

row(
  `ads drawn while ${posts} posts with ${ads} ads scroll by`,
  async () => {
    const { PostAdCard = 0, GossipAdCard = 0 } = await scrollAll()
    // A zero here would mean that one of the two kinds was not counted at all, and the sum would
    // look better than it is.
    expect([PostAdCard, GossipAdCard]).not.toContain(0)
    return { app: PostAdCard + GossipAdCard, bare: ads }
  },
  ads * redrawn,
)

row(
  'posts drawn while they do',
  async () => {
    const { FeedPostCard = 0 } = await scrollAll()
    return { app: FeedPostCard, bare: posts }
  },
  posts * redrawn,
)
