/*
 * Takes the home feed through a long visit and through the publishing of a post. Both tests look
 * for the feed by its page, since other pages can lie over it, and know a post by the label of its
 * comment button. How much was loaded is read from the host's log, where each request of
 * home_feeds leaves an entry.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf, scrollTo, takeScreenshot } from './openApp'

const posts = (phone: Page) => pageOf(phone, 'MainFeedListV7').getByLabel(/^评论/)
const pages = async (phone: Page) => (await loggedAs(phone, 'home_feeds'))?.length

test('a long scroll: past a page that fails, into a post and back, and anew an hour later', async () => {
  const phone = await openPhone('MainFeedListV7', { mood: 'failingThird' })
  await posts(phone).first().waitFor()
  const retry = phone.getByText('加载失败，点击重试')
  await scrollTo(phone, retry)
  await takeScreenshot(phone, 'home, a page has failed')
  // The list asks once more when it grows after the page has failed.
  const asked = (await pages(phone)) ?? 0
  // With the third page failing, 3 means that it was asked for once and 4 that the list has
  // already asked again. The retry is measured against this number.
  expect([3, 4]).toContain(asked)
  await retry.click()
  await expect.poll(() => pages(phone)).toBeGreaterThan(asked)

  const last = posts(phone).last()
  await last.scrollIntoViewIfNeeded()
  const place = async () => Math.round((await last.boundingBox())?.y ?? 0)
  const before = await place()
  await last.click()
  const target = () => phone.evaluate(() => window.phone?.front())
  // The post must be in front first, or going back would act on the feed itself.
  await expect.poll(target).not.toMatch(/^MainFeed/)
  await phone.evaluate(() => window.phone?.back())
  await expect.poll(target).toMatch(/^MainFeed/)
  await expect.poll(place).toBe(before)

  await phone.evaluate(() => window.phone?.leaveForAnHour())
  await phone
    .getByRole('status')
    .getByText(/更新|新动态/)
    .waitFor()
  const newest = pageOf(phone, 'MainFeedListV7').getByText(/^刚开门/)
  // Without a box the value is undefined and the comparison fails, so the poll goes on until the
  // post is laid out.
  await expect.poll(async () => (await newest.boundingBox())?.y).toBeGreaterThan(68)
  await takeScreenshot(phone, 'home, an hour later')
})

async function write(phone: Page, text: string) {
  await phone.getByRole('button', { name: '发布', exact: true }).click()
  await phone.getByRole('textbox').fill(text)
  // The button tapped above has the same name and may still be there; the later of the two is
  // meant.
  await phone.getByRole('button', { name: '发布', exact: true }).last().click()
}

test('a post of the member brings the list to its top and goes online in its place', async () => {
  const phone = await openPhone('MainFeedListV7')
  await posts(phone).first().waitFor()
  // Away from the top, so that a new post above 300 shows that the list has moved.
  await scrollTo(phone, posts(phone).nth(5))
  await write(phone, '今天第一次用新版本。')
  const post = pageOf(phone, 'MainFeedListV7').getByText('今天第一次用新版本。')
  await phone.getByText(/^正在发布/).waitFor()
  const place = await post.boundingBox()
  expect(place?.y).toBeLessThan(300)
  await takeScreenshot(phone, 'home, a post on its way')

  await phone.getByText(/^正在发布/).waitFor({ state: 'detached' })
  expect(await post.count()).toBe(1)
  await takeScreenshot(phone, 'home, a post online')
})
