import { type Browser, chromium, type Page } from 'playwright-core'
import { expect, inject, onTestFinished } from 'vitest'
import { defaults, type Switches, sizes, writeSwitches } from '../sandbox/host/Switches'

const screenshots = 'build/screenshots'

/** Opens the phone's page alone: `await openPhone('FeedDetailPage?id=1', { mood: 'failing' })`. */
export function openPhone(open: string, switches: Partial<Switches> = {}) {
  const state = { ...defaults, ...switches, open }
  return openPage(`phone.html${writeSwitches(state)}`, sizes[state.size], state.mood !== 'normal')
}

/** Opens the phone with the panel beside it. */
export const openDesk = (switches: Partial<Switches> = {}, size: readonly [number, number] = [1280, 900]) =>
  openPage(writeSwitches({ ...defaults, ...switches }), size, switches.mood !== undefined)

let browser: Promise<Browser> | undefined

/** The test fails when its page throws or logs an error. Replies that fail are one, unless the test asks for them. */
async function openPage(address: string, [width, height]: readonly [number, number], repliesMayFail: boolean) {
  browser ??= chromium.connect(inject('browser'))
  const page = await (await browser).newPage({ viewport: { width, height }, deviceScaleFactor: 2 })
  page.setDefaultTimeout(10_000)

  const errors: string[] = []
  page.on('pageerror', error => errors.push(error.stack ?? String(error)))
  page.on('console', message => {
    const text = message.text()
    if (message.type() !== 'error') return
    if (repliesMayFail && text.startsWith('Failed to load resource')) return
    errors.push(`${text} ${message.location().url}`)
  })
  onTestFinished(async ({ task }) => {
    if (task.result?.state === 'fail') await page.screenshot({ path: `${screenshots}/failed ${task.name}.png` })
    await page.close()
    expect(errors, 'errors of the page').toEqual([])
  })

  await page.goto(inject('app') + address)
  return page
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
