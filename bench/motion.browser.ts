/*
 * Counts the calls that timers and frames make in four pages of the kit, for three seconds in
 * front and for three more once another page covers them. The counter sits on the page's window
 * and only grows, so callsIn takes the difference between two readings.
 */
import type { Page } from 'playwright-core'
import { openPhone, settle } from '../e2e/openApp'
import { row } from './row'

declare global {
  interface Window {
    calls: number
  }
}

/** Runs before the page's scripts: counts what their timers and frames call. */
function countCalls() {
  // Playwright sends this function to the page as text, so it can use nothing from the module
  // around it.
  window.calls = 0
  for (const name of ['setTimeout', 'setInterval', 'requestAnimationFrame'] as const) {
    const start = window[name] as (call: (...given: unknown[]) => void, delay?: number) => number
    const counted: typeof start = (call, delay) =>
      start((...given) => {
        // Not the clock in the phone's status bar.
        if (delay !== 5000) window.calls++
        call(...given)
      }, delay)
    Object.assign(window, { [name]: counted })
  }
}

async function callsIn(phone: Page, milliseconds: number) {
  const before = await phone.evaluate(() => window.calls)
  await phone.waitForTimeout(milliseconds)
  return (await phone.evaluate(() => window.calls)) - before
}

row('calls by timers and frames in covered pages', async () => {
  const calls = { app: 0, bare: 0 }
  for (const folder of ['loader', 'skeleton', 'motion', 'carousel']) {
    const phone = await openPhone(`KitPage?folder=${folder}`)
    await phone.addInitScript(countCalls)
    // An init script only runs in documents loaded after it is added, hence the second load.
    await phone.reload()
    await settle(phone)
    // Pages in front need them.
    calls.bare += await callsIn(phone, 3000)
    await phone.evaluate(() => window.phone?.open('CoreChecks'))
    await phone.waitForTimeout(1000)
    calls.app += await callsIn(phone, 3000)
  }
  return calls
})
