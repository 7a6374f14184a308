import type { Locator, Page } from 'playwright-core'
import { expect, inject, onTestFinished } from 'vitest'
import { defaults, type Switches, sizes, writeSwitches } from '../sandbox/host/Switches'
import { isAppSlow, isHostLate } from '../tools/test/troubles'
import { whenBuilt } from './buildApp'
import { nameSources } from './nameSources'
import { startApp } from './startApp'

const screenshots = 'build/screenshots'

/** Opens the phone's page alone: `await openPhone('FeedDetailPage?id=1', { mood: 'failing' })`. */
export function openPhone(open: string, switches: Partial<Switches> = {}, repliesMayFail = Boolean(switches.mood)) {
  const state = { ...defaults, callDelay: isHostLate ? 250 : 0, ...switches, open }
  return openPage(`phone.html${writeSwitches(state)}`, sizes[state.size], repliesMayFail)
}

let started: ReturnType<typeof startApp> | undefined

/**
 * Opens a page of the app, or any other address. The test fails when it throws or logs an error. Replies that fail are
 * one, unless the test asks for them.
 */
export async function openPage(target: string, [width, height]: readonly [number, number], repliesMayFail = false) {
  const folder = inject('app')
  await whenBuilt(folder)
  started ??= startApp(folder)
  const { browser, address } = await started
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 })
  page.setDefaultTimeout(60_000)
  // The development server is slow by itself.
  if (isAppSlow && !target.startsWith('http'))
    await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 })

  const errors: string[] = []
  const note = (error: string) => errors.push(nameSources(error, folder))
  page.on('pageerror', error => note(error.stack ?? String(error)))
  page.on('console', message => {
    const text = message.text()
    if (message.type() !== 'error') return
    if (repliesMayFail && text.startsWith('Failed to load resource')) return
    const { url, lineNumber, columnNumber } = message.location()
    note(`${text} ${lineNumber ? `${url}:${lineNumber + 1}:${columnNumber + 1}` : url}`)
  })
  onTestFinished(async ({ task }) => {
    const hasFailed = task.result?.state === 'fail'
    if (hasFailed) await page.screenshot({ path: `${screenshots}/failed ${task.name}.png` })
    const others = hasFailed || !page.url().startsWith(address) ? [] : await otherSizes(page, address)
    await page.close()
    expect(errors, 'errors of the page').toEqual([])
    expect(others, 'parts that the device draws in another size').toEqual([])
  })

  await page.goto(String(new URL(target, address)))
  return page
}

/** In the state in which the test leaves the page. */
async function otherSizes(page: Page, address: string) {
  await page.addScriptTag({ type: 'module', url: `${address}otherSizes.js` })
  await page.waitForFunction(() => window.otherSizes)
  return page.evaluate(() => window.otherSizes())
}

/** The page in which a screen was opened last. One that is leaving is none. */
export const pageOf = (phone: Page, screen: string) =>
  phone.locator(`.page[data-page="${screen}"]:not([data-motion=out])`).last()

/** Where a view is, once it rests. */
export async function placeOf(view: Locator) {
  await view.evaluate(async element => {
    const placeNow = () => JSON.stringify(element.getBoundingClientRect())
    const hostRests = () => !window.phone?.countCalls()
    for (let before = '', rests = false; !rests; before = placeNow()) {
      await new Promise(resolve => setTimeout(resolve, 100))
      await new Promise(requestAnimationFrame)
      rests = hostRests() && placeNow() === before
    }
  })
  const { x, y, width, height } = (await view.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }
  return { x: Math.round(x), y: Math.round(y), width: Math.round(width), height: Math.round(height) }
}

/** What the host noted under the name. */
export const loggedAs = (phone: Page, name: string) =>
  phone.evaluate(name => window.phone?.log.entries.filter(({ title }) => title.includes(name)), name)

/** Turns the wheel until the element is there, and rests. The list draws its rows, and loads its pages, on the way. */
export async function scrollTo(page: Page, element: Locator) {
  await page.mouse.move(180, 400)
  while (!(await element.isVisible())) {
    await page.mouse.wheel(0, 2000)
    await page.waitForTimeout(50)
  }
  // A list that was drawn late has gone past it, and would drop it again.
  await element.scrollIntoViewIfNeeded()
  await placeOf(element)
}

/**
 * Turns the wheel over the list under the mouse, and waits until it has moved and was drawn there. One that is at its end
 * for now moves when it has loaded more.
 */
export async function scroll(page: Page, x: number, y: number) {
  const turn = await page.evaluateHandle(() => {
    const moved = new Promise(resolve => addEventListener('scroll', resolve, { capture: true, once: true }))
    const frame = () => new Promise(requestAnimationFrame)
    const drawn = moved.then(frame).then(() => frame().then(() => true))
    return { isDrawn: () => Promise.race([drawn, new Promise<false>(resolve => setTimeout(resolve, 3000, false))]) }
  })
  do await page.mouse.wheel(x, y)
  while (!(await turn.evaluate(({ isDrawn }) => isDrawn())))
}

/** Saves the page in `build/screenshots/` when nothing is on its way any more. */
export async function takeScreenshot(page: Page, name: string) {
  await settle(page)
  await page.screenshot({ path: `${screenshots}/${name}.png` })
}

/** Waits until requests, pictures and fonts are here. */
export async function settle(page: Page) {
  await page.waitForLoadState('networkidle')
  for (const frame of page.frames()) {
    await frame.evaluate(async () => {
      await document.fonts.ready
      await Promise.all([...document.images].map(image => image.decode().catch(() => {})))
    })
  }
}
