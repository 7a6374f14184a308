/*
 * Tries the feed's lists in a browser: how many posts they keep drawn, which video plays, whether
 * posts survive a change of tab in mid-scroll, and whether cards line up. The first two use
 * samples on the kit page, found by the name of their state, and the others use whole screens of
 * the app.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, scroll } from './openApp'

/** A list on the kit page, by the name of its state, under the mouse. */
async function findList(page: Page, state: string) {
  const name = page.getByText(state, { exact: true })
  await name.scrollIntoViewIfNeeded()
  // The list has to be the element right after its name; anything put between them would be taken
  // for the list.
  const list = name.locator('xpath=following-sibling::*[1]')
  await list.scrollIntoViewIfNeeded()
  // A wheel turns what lies under the mouse, so the pointer must be within this list and not on
  // the page around it.
  await list.hover({ position: { x: 180, y: 200 } })
  return list
}

test('a list in a row of another draws only what is near the screen', async () => {
  const page = await openPhone('KitPage?folder=page/content/feed/list')
  const list = await findList(page, '在另一个列表的一行里')
  const posts = list.getByRole('button', { name: /^评论/ })
  await posts.first().waitFor()

  // Eight times 600 is 4800 points, far enough to leave the first posts behind.
  for (let turn = 0; turn < 8; turn++) await scroll(page, 0, 600)
  // Each post of the sample has as many comments as its place in the list.
  await expect.poll(async () => Number(await posts.last().textContent())).toBeGreaterThan(20)
  // Posts beyond the twentieth are drawn by now, yet fewer than 40 buttons exist at once.
  expect(await posts.count()).toBeLessThan(40)
})

test('one video plays, the one in the middle', async () => {
  const page = await openPhone('KitPage?folder=page/content/feed/list')
  await findList(page, '自动播放')
  const video = page.locator('video')
  // Playwright refuses to evaluate a locator that matches two elements, so this also fails if a
  // second video is there.
  const time = () => video.evaluate((player: HTMLVideoElement) => player.currentTime)
  await expect.poll(time).toBeGreaterThan(0)
  const source = await video.getAttribute('src')

  await scroll(page, 0, 450)
  await expect.poll(() => video.getAttribute('src')).not.toBe(source)
  expect(await video.count()).toBe(1)
})

test('a list that is left while it still moves has its posts when its tab is shown again', async () => {
  const page = await openPhone('FeedTabList')
  // True if a comment button starts between 0 and 812 points down, at most 406 from the middle:
  // one at 100 is 306 away and counts, one at 900 is 494 away and does not.
  const postsInSight = () =>
    page
      .getByRole('button', { name: /^评论/ })
      .evaluateAll(buttons => buttons.some(button => Math.abs(button.getBoundingClientRect().y - 406) < 406))
  await expect.poll(postsInSight).toBe(true)
  await page.mouse.move(180, 500)
  for (let turn = 0; turn < 12; turn++) await scroll(page, 0, 700)
  // A dispatched event does not wait for the page to come to rest as `click` does, so the tab
  // changes while the list still moves.
  await page.getByRole('tab', { name: '关注' }).dispatchEvent('click')
  await expect.poll(postsInSight).toBe(true)
  // The browser tells the end of a scroll a tenth of a second later.
  await page.waitForTimeout(500)
  await page.getByRole('tab', { name: '推荐' }).click()
  await page.waitForTimeout(500)
  expect(await postsInSight()).toBe(true)
})

test('cards of all kinds begin at one edge, and their controls stand in one line', async () => {
  const page = await openPhone('MainFeedListV7')
  const controls = page.getByLabel(/^(不感兴趣|删除)$/)
  await controls.first().waitFor()
  // Tall enough for the whole first page.
  await page.setViewportSize({ width: 375, height: 6000 })
  await expect.poll(() => controls.count()).toBeGreaterThan(10)

  /** How far apart the outermost of them are, in points. */
  const spread = () =>
    controls.evaluateAll(found => {
      const middles: number[] = []
      const edges: number[] = []
      for (const control of found) {
        const { left, width } = control.getBoundingClientRect()
        middles.push(left + width / 2)
        let line: Element = control
        // Climbs from the control to the first ancestor at least 340 wide, which is taken for the
        // card. Its edge is the leftmost picture or text within it.
        while (line.clientWidth < 340 && line.parentElement) line = line.parentElement
        edges.push(Math.min(...[...line.querySelectorAll('img, [dir]')].map(part => part.getBoundingClientRect().left)))
      }
      // Rounds down, so edges at 16 and 17.6 are 1 apart and pass, while 16 and 18 are 2 apart and
      // fail.
      return [middles, edges].map(places => Math.floor(Math.max(...places) - Math.min(...places)))
    })
  await expect.poll(async () => Math.max(...(await spread()))).toBeLessThanOrEqual(1)
})
