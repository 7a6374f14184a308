import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'
import { front, loggedAs } from './openChecks'

const posts = (phone: Page) => front(phone).getByLabel('评论')
const pages = async (phone: Page) => (await loggedAs(phone, 'home_feeds'))?.length

test('the list of the last start stands there before any request is answered, and an old one is replaced', async () => {
  const phone = await openPhone('MainFeedListV7')
  await posts(phone).first().waitFor()
  await expect.poll(() => loggedAs(phone, 'setCacheData')).not.toHaveLength(0)

  await phone.route('**/api/open/**', route =>
    new Promise(answer => setTimeout(answer, 60_000)).then(() => route.abort()),
  )
  await phone.reload()
  await posts(phone).nth(2).waitFor()
  expect(await pages(phone)).toBe(0)

  await phone.unroute('**/api/open/**')
  await phone.evaluate(() => {
    const [key = ''] = Object.keys(localStorage).filter(name => name.includes('_page_cache'))
    const kept = JSON.parse(localStorage.getItem(key) ?? '')
    localStorage.setItem(key, JSON.stringify({ ...kept, cache_data_time: kept.cache_data_time - 86_400_000 }))
  })
  await phone.reload()
  await posts(phone).first().waitFor()
  await phone
    .getByRole('status')
    .getByText(/更新|新动态/)
    .waitFor()
})

/** Turns the wheel until the element is there. The list draws its rows, and loads its pages, on the way. */
async function scrollTo(phone: Page, element: Locator) {
  await phone.mouse.move(180, 400)
  while (!(await element.isVisible())) {
    await phone.mouse.wheel(0, 2000)
    await phone.waitForTimeout(50)
  }
}

test('a long scroll: past a page that fails, into a post and back, and anew an hour later', async () => {
  const phone = await openPhone('MainFeedListV7', { mood: 'failingThird' })
  await posts(phone).first().waitFor()
  const retry = phone.getByText('加载失败，点击重试')
  await scrollTo(phone, retry)
  await takeScreenshot(phone, 'home, a page has failed')
  // The list asks once more when it grows after the page has failed.
  const asked = (await pages(phone)) ?? 0
  expect([3, 4]).toContain(asked)
  await retry.click()
  await expect.poll(() => pages(phone)).toBe(asked + 1)

  const last = posts(phone).last()
  await last.scrollIntoViewIfNeeded()
  const place = async () => Math.round((await last.boundingBox())?.y ?? 0)
  const before = await place()
  await last.click()
  const target = () => phone.evaluate(() => window.phone?.front())
  await expect.poll(target).not.toMatch(/^MainFeed/)
  await phone.evaluate(() => window.phone?.back())
  await expect.poll(target).toMatch(/^MainFeed/)
  await expect.poll(place).toBe(before)

  await phone.evaluate(() => window.phone?.leaveForAnHour())
  await phone
    .getByRole('status')
    .getByText(/更新|新动态/)
    .waitFor()
  const newest = front(phone).getByText(/^刚开门/)
  await expect.poll(async () => (await newest.boundingBox())?.y).toBeGreaterThan(68)
  await takeScreenshot(phone, 'home, an hour later')
})

test('a feed has an end', async () => {
  const phone = await openPhone('MainFeedListV7')
  await posts(phone).first().waitFor()
  const end = phone.getByText('暂无更多内容，稍后再来吧')
  await scrollTo(phone, end)
  await end.scrollIntoViewIfNeeded()
  await takeScreenshot(phone, 'home, the end')
  expect(await pages(phone)).toBe(8)
  expect(await posts(phone).count()).toBeLessThan(40)
})

async function write(phone: Page, text: string) {
  await phone.getByRole('button', { name: '发布', exact: true }).click()
  await phone.getByRole('textbox').fill(text)
  await phone.getByRole('button', { name: '发布', exact: true }).last().click()
}

test('a post of the member brings the list to its top and goes online in its place', async () => {
  const phone = await openPhone('MainFeedListV7')
  await posts(phone).first().waitFor()
  await scrollTo(phone, posts(phone).nth(5))
  await write(phone, '今天第一次用新版本。')
  const post = front(phone).getByText('今天第一次用新版本。')
  await phone.getByText(/^正在发布/).waitFor()
  const place = await post.boundingBox()
  expect(place?.y).toBeLessThan(300)
  await takeScreenshot(phone, 'home, a post on its way')

  await phone.getByText(/^正在发布/).waitFor({ state: 'detached' })
  expect(await post.count()).toBe(1)
  await takeScreenshot(phone, 'home, a post online')
})

test('a post that has failed is still there after a new start, until it is deleted', async () => {
  const phone = await openPhone('MainFeedListV7', { mood: 'failing' })
  await write(phone, '网络不好的一天。')
  const post = front(phone).getByText('网络不好的一天。')
  const again = phone.getByText('重新发布')
  await again.waitFor()
  await takeScreenshot(phone, 'home, a post that failed')

  await phone.reload()
  await again.waitFor()
  await front(phone).getByRole('button', { name: '删除' }).click()
  await takeScreenshot(phone, 'home, a post is deleted')
  await phone.getByRole('button', { name: '确定' }).click()
  await post.waitFor({ state: 'detached' })
  await phone.reload()
  await front(phone).getByText(/服务/).waitFor()
  expect(await post.count()).toBe(0)
})
