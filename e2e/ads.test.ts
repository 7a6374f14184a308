/*
 * Checks how an ad behaves in the home feed and in a list of two columns: when it is reported,
 * what a tap or a shake opens, and how it goes away. `listen` gathers the tracking queries of one
 * ad in an array that goes on filling during the test, so its length and order tell what was sent.
 * `openFeed` begins to listen and takes over the feed's replies before it opens the page; later,
 * the first report could be missed and the ad would have no certain place.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, pageOf, scroll, takeScreenshot } from './openApp'

const title = '摇一摇，抽一节免费的表格课'
const sampleAd = 'ad_90302'

/** What the server of this ad is told from now on. */
function listen(phone: Page, ad: string) {
  // The caller holds this same array while the handler pushes to it, which is why the tests can
  // poll its length.
  const told: string[] = []
  phone.on('request', request => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.endsWith('/ads/track') && searchParams.get('ad') === ad) told.push(searchParams.toString())
  })
  return told
}

/** The home feed with the ad as its second entry. */
async function openFeed() {
  const phone = await openPhone('CoreChecks')
  // The feed names the ad `ad_90302`, the tracking query only `90302`.
  const told = listen(phone, sampleAd.replace('ad_', ''))
  // Kept outside the handler, so that once the ad is found, later feed requests need not search
  // for it.
  let ad: { id?: unknown } | undefined
  await phone.route('**/home_feeds?*', async route => {
    // Asks the real server for another page of the same request: `&page=3` becomes `&page=0`. The
    // pattern has one group, so `$10` is read as `$1` followed by a 0.
    const fetched = async (page: number) =>
      (
        await route.fetch({
          url: route
            .request()
            .url()
            .replace(/([?&]page=)\d+/, `$1${page}`),
        })
      ).json()
    // Looks through pages 0 to 7 and stops at the first that has the ad.
    for (let page = 0; !ad && page < 8; page++)
      ad = (await fetched(page)).feeds.find(({ id }: { id: unknown }) => id === sampleAd)
    const reply = await fetched(0)
    // Whichever page number was asked for, page 0 goes back, with the ad put in at index 1.
    await route.fulfill({ json: { ...reply, feeds: reply.feeds.toSpliced(1, 0, ad) } })
  })
  const open = async () => {
    await phone.evaluate(() => window.phone?.open('MainFeedListV7'))
    await pageOf(phone, 'MainFeedListV7').getByText(title).waitFor()
  }
  await open()
  return { phone, told, open, ad: pageOf(phone, 'MainFeedListV7').getByText(title) }
}

const opened = (phone: Page) => phone.evaluate(() => window.phone?.front())

test('an ad in the feed: seen once, tapped with its place, and not wanted in any list', async () => {
  const { phone, told, open, ad } = await openFeed()
  await phone.mouse.move(180, 400)
  await ad.scrollIntoViewIfNeeded()
  await expect.poll(() => told).toHaveLength(1)
  await takeScreenshot(phone, 'ads, in the feed')
  // Out of sight and back again: a second showing must add no report.
  await scroll(phone, 0, 3000)
  await scroll(phone, 0, -3000)
  await ad.scrollIntoViewIfNeeded()
  expect(told).toHaveLength(1)

  await ad.click({ position: { x: 30, y: 10 } })
  await expect.poll(() => opened(phone)).toContain('https://ads.example.com/90302')
  // Entry 0 was there before the tap, so the tap is entry 1, with whole numbers for its place at
  // the very end.
  expect(told[1]).toMatch(/event=click&x=\d+&y=\d+$/)
  await phone.evaluate(() => window.phone?.back())

  await open()
  await pageOf(phone, 'MainFeedListV7').getByText(title).scrollIntoViewIfNeeded()
  // The card is the div that has the button as a direct child; should several nested ones match,
  // the last is the innermost.
  const card = pageOf(phone, 'MainFeedListV7')
    .locator('div:has(> [aria-label="不感兴趣"])')
    .filter({ hasText: title })
    .last()
  await card.getByLabel('不感兴趣').click()
  await phone.getByText('看过太多次了').click()
  // Counted in the whole phone and not in the front page alone, so a covered list may not keep the
  // ad either.
  await expect.poll(() => phone.getByText(title).count()).toBe(0)
})

test('a shake opens the ad in view, and nothing while it is out of sight or covered', async () => {
  const { phone, ad } = await openFeed()
  const shake = () => phone.evaluate(() => window.phone?.shake())
  const feed = await opened(phone)
  await ad.scrollIntoViewIfNeeded()
  await pageOf(phone, 'MainFeedListV7').getByText('摇一摇，抽一节课').waitFor()

  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 3000)
  await phone.waitForTimeout(500)
  await shake()
  // That nothing opens cannot be polled for, so it gets half a second in which to go wrong.
  await phone.waitForTimeout(500)
  expect(await opened(phone)).toBe(feed)

  await scroll(phone, 0, -3000)
  await ad.scrollIntoViewIfNeeded()
  await pageOf(phone, 'MainFeedListV7').getByText('摇一摇，抽一节课').waitFor()
  await shake()
  await expect.poll(() => opened(phone)).toContain('https://ads.example.com/90302')
  // The ad's page now covers the feed. Had this shake opened another page, the single step back
  // below would not reach the feed.
  await shake()
  await phone.waitForTimeout(500)
  await phone.evaluate(() => window.phone?.back())
  await expect.poll(() => opened(phone)).toBe(feed)
})

test('two columns tell of an ad once, and of a tap on it', async () => {
  const phone = await openPhone('CoreChecks')
  const told = listen(phone, '90401')
  await phone.evaluate(() => window.phone?.open('WaterfallSubTabPage'))
  const ad = pageOf(phone, 'WaterfallSubTabPage').getByText('它画的那杯，我们真的做出来了')
  await ad.scrollIntoViewIfNeeded()
  await expect.poll(() => told).toHaveLength(1)
  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 3000)
  await scroll(phone, 0, -3000)
  await ad.scrollIntoViewIfNeeded()
  await ad.click()
  await expect.poll(() => opened(phone)).toContain('https://ads.example.com/90401')
  // The whole list is compared: one showing in spite of the scrolling, then one tap, and nothing
  // else.
  expect(told).toEqual([expect.stringContaining('event=show'), expect.stringContaining('event=click')])
})
