/*
 * Reads one article from top to bottom and then jumps between its text and its comments. The text
 * lives in an iframe, while the title, the ad and the buttons belong to the page around it, so the
 * test has a locator for each. Log entries and ad requests are counted along the way, which makes
 * the order of the steps matter.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scroll, takeScreenshot } from './openApp'

test('an article is read to its end, and nothing that its author wrote runs', async () => {
  const phone = await openPhone('HeadLineDetail?fid=53901')
  const text = phone.frameLocator('iframe')
  const ends = async () => (await loggedAs(phone, 'headline_article_detail_end'))?.length
  const adsSeen: (string | null)[] = []
  phone.on('request', request => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.endsWith('/ads/track')) adsSeen.push(searchParams.get('event'))
  })
  await phone.getByText('点划线的句子，看大家怎么说').waitFor({ state: 'attached' })
  await text.getByText('点我领取资料').click()
  expect(await text.locator('body').innerText()).not.toContain('被改写了')
  await text.getByText('田禾').waitFor()
  // At the top of the article, no ad has reported anything yet.
  expect(adsSeen).toEqual([])

  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 3000)
  await phone.getByText('值得推荐？').waitFor()
  // The end is reached a second time, yet must be logged once.
  await scroll(phone, 0, -3000)
  await scroll(phone, 0, 3000)
  await expect.poll(ends).toBe(1)
  await phone.getByText('周三第二杯半价').scrollIntoViewIfNeeded()
  await expect.poll(() => adsSeen).toContain('show')
  await takeScreenshot(phone, 'articles, the end')

  // To the comments, and back to where the reader was.
  const title = phone.getByText('把仓库搬进会议室').first()
  await scroll(phone, 0, -9000)
  await expect.poll(async () => (await title.boundingBox())?.y).toBeGreaterThan(0)
  const comments = phone.getByRole('button', { name: /^评论/ }).last()
  await comments.click()
  // A title above the screen has a negative y; one without a box counts as gone too, through the
  // -1.
  await expect.poll(async () => (await title.boundingBox())?.y ?? -1).toBeLessThan(0)
  // Sooner, it would be a double tap.
  await phone.waitForTimeout(300)
  await comments.click()
  await expect.poll(async () => (await title.boundingBox())?.y).toBeGreaterThan(0)
})
