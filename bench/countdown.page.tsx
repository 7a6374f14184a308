/*
 * Measures what a running countdown costs: the components drawn for one change of its digits
 * against those of opening the whole page, and the intervals left once another page covers it. The
 * global interval functions are wrapped as the module loads, before a page opens, so that
 * `running` holds the intervals started and not yet cleared.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, vi } from 'vitest'
import { row } from './row'

const running = new Set<unknown>()
/**
 * The real functions are kept first; the wrappers call these, and would call themselves if they
 * looked up the globals.
 */
const { setInterval, clearInterval } = globalThis
vi.stubGlobal('setInterval', (...args: Parameters<typeof setInterval>) => {
  const timer = setInterval(...args)
  running.add(timer)
  return timer
})
vi.stubGlobal('clearInterval', (timer: Parameters<typeof clearInterval>[0]) => {
  running.delete(timer)
  clearInterval(timer)
})

/** The member centre with a discount that has just been won: its last digit shows tenths of a second. */
async function openCentre() {
  const page = await openPage('VipCenter', { platform: 'ios' })
  fireEvent.click(await page.findByText('查看折扣'))
  await page.findByRole('timer')
  await hostRests()
  return page
}

const countAll = async (change: () => unknown) =>
  Object.values(await countRenders(change)).reduce((sum, drawn) => sum + drawn, 0)

row(
  'components drawn for a digit of a countdown, and for its page',
  async () => {
    const bare = await countAll(openCentre)
    const digit = () => document.querySelector('[role=timer]')?.textContent
    const shown = digit()
    // Looks every 10 ms until the text differs, so the count ends soon after the first change.
    const app = await countAll(() => expect.poll(digit, { interval: 10 }).not.toBe(shown))
    return { app, bare }
  },
  // The machine may be slow to look: two digits.
  50,
)

row(
  'timers of a page with a countdown that is covered, and in front',
  async () => {
    const page = await openCentre()
    // Taken while the page is in front; the same set is read again once it is covered.
    const bare = running.size
    page.host.open('CoreChecks')
    await page.openTop()
    await hostRests()
    return { app: running.size, bare }
  },
  0,
)
