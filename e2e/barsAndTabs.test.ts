/*
 * Checks a bar that changes with scrolling and a row of tabs that can be swiped, both by what is
 * on the screen: an attribute of the status bar and the boxes of the underline, a tab and a row.
 * Since these change during animations, they are polled and not read once.
 */
import { expect, test } from 'vitest'
import { openPhone, scroll, takeScreenshot } from './openApp'

test('a bar fades in over a picture; its menu leads on, and the status bar is right again after that', async () => {
  const phone = await openPhone('PictureHeadPage')
  // Gives the attribute as text, so it is compared with 'true' and 'false' in quotes.
  const hasDarkSigns = () => phone.locator('.status-bar').getAttribute('data-light')
  await phone.getByText('第 1 位校友').waitFor()
  await expect.poll(hasDarkSigns).toBe('false')
  await takeScreenshot(phone, 'picture head')

  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 200)
  await expect.poll(hasDarkSigns).toBe('true')
  await phone.getByLabel('更多').click()
  await phone.getByText('下一页').click()
  await phone.getByText('综合 1', { exact: true }).waitFor()
  await phone.getByLabel('返回').last().click()
  // The status bar is judged only after the upper page has gone; before that, its value could
  // still be that page's.
  await phone.getByText('综合 1', { exact: true }).waitFor({ state: 'detached' })
  await expect.poll(hasDarkSigns).toBe('true')
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, -300)
  await expect.poll(hasDarkSigns).toBe('false')
})

test('tabs: the underline follows the finger, the last of ten comes into sight, lists keep their place', async () => {
  const phone = await openPhone('TabListsPage')
  const tab = (name: string) => phone.getByRole('tab', { name })
  // The underline is the last child of the tab list, after the tabs themselves.
  const underline = phone.locator('[role=tablist] > :last-child')
  await phone.getByText('综合 1', { exact: true }).waitFor()
  await phone.mouse.move(300, 400)
  await scroll(phone, 0, 1500)
  await phone.getByText('综合 30', { exact: true }).waitFor()

  const place = async () => (await underline.boundingBox())?.x ?? 0
  const start = await place()
  await phone.mouse.down()
  await phone.mouse.move(150, 400, { steps: 10 })
  await expect.poll(place).toBeGreaterThan(start)
  // Taken while the finger is still down at 150, so the underline has to move during the drag, and
  // further on once the finger goes to 60 and lets go.
  const between = await place()
  await phone.mouse.move(60, 400, { steps: 10 })
  await phone.mouse.up()
  await expect.poll(() => tab('找人').getAttribute('aria-selected')).toBe('true')
  await expect.poll(place).toBeGreaterThan(between)

  await tab('同事圈').click()
  await phone.getByText('同事圈 1', { exact: true }).waitFor()
  // The tab's left edge must be below 315, which leaves at least 60 of the width of 375 to show
  // it.
  await expect.poll(async () => (await tab('同事圈').boundingBox())?.x).toBeLessThan(375 - 60)
  await takeScreenshot(phone, 'tabs')

  await tab('综合').click()
  // A row that is not drawn has no box, so 16 is reached only if row 30 is there again at its left
  // margin.
  await expect.poll(async () => (await phone.getByText('综合 30', { exact: true }).boundingBox())?.x).toBe(16)
})
