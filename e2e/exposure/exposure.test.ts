/*
 * Opens the screens of `TrackedRows` in a running app, scrolls them like a member would, and reads
 * from the app's log which rows were recorded as seen. The tests cover that a row counts once,
 * that a shelf needs both its page and itself to show a card, that a footer waits for its place,
 * and that scrolling reads no layout. Records arrive some time after a movement, so most checks
 * poll, and the plain ones state what must hold at that moment.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, scroll, settle } from '../openApp'

/** Opens one of this folder's own screens above the feed. */
async function openScreen(target: string) {
  const phone = await openPhone('MainFeedListV7')
  // Registers the screens, so it has to come before the route is opened.
  await phone.addScriptTag({ type: 'module', url: '/TrackedRows.js' })
  await phone.evaluate(target => window.phone?.open(target), target)
  // Attached is enough: on the shelf `row-0` lies below the first screen and is not yet in sight.
  await phone.getByText('row-0', { exact: true }).waitFor({ state: 'attached' })
  return phone
}

/** The records of an event, in their order. */
const recordsOf = (phone: Page, event: string) =>
  phone.evaluate(event => {
    // Without a log the list is empty, so that a poll goes on instead of failing.
    const entries = window.phone?.log.entries ?? []
    return entries.filter(({ title }) => title === event).map(({ detail }) => detail as Record<string, string>)
  }, event)

/**
 * Two of these screens can be mounted at once with the same texts, hence the limit to one page.
 * The exact match keeps `row-1` from finding `row-10`.
 */
const rowOf = (phone: Page, screen: string, row: number) =>
  phone.locator(`[data-page=${screen}]`).getByText(`row-${row}`, { exact: true })

/** Reads down all 120 rows, and goes on each time when the row in the middle has been recorded. */
async function readThrough(phone: Page, screen: string, event: string) {
  const recorded = async () => (await recordsOf(phone, event)).map(({ name }) => name)
  // Goes through rows 4, 9, 14 and so on to 119, the last. A step is 500 points, and waiting for
  // each record keeps rows from rushing past unseen.
  for (let row = 4; row < 120; row += 5) {
    await rowOf(phone, screen, row).scrollIntoViewIfNeeded()
    await expect.poll(recorded, { interval: 10 }).toContain(`row-${row}`)
  }
}

// The third value is how the names of the second screen's events begin.
test.each([
  ['TrackedScroll', 'TrackedList', 'tracked_list'],
  ['TrackedList', 'TrackedScroll', 'tracked_scroll'],
])('from %s to %s: a double tap opens one page, which records each row once', async (first, next, page) => {
  const phone = await openScreen(`${first}?next=${next}`)
  // Both taps at once: a busy machine would make two slow ones of them.
  await phone.getByText('row-3', { exact: true }).evaluate((row: HTMLElement) => {
    row.click()
    row.click()
  })
  await rowOf(phone, next, 0).waitFor()
  // The first screen and one more: a second tap that got through would make three.
  expect(await phone.locator('[data-page^=Tracked]').count()).toBe(2)

  const clicks = await recordsOf(phone, `${first === 'TrackedList' ? 'tracked_list' : 'tracked_scroll'}.list.row.click`)
  // Both taps are recorded, though only one of them opens a page.
  expect(clicks.map(({ name }) => name)).toEqual(['row-3', 'row-3'])

  await readThrough(phone, next, `${page}.list.row.show`)
  await phone.mouse.move(180, 400)
  // Each turn goes back 5000 points, which is fifty rows, so 65, 15 and at last 3 come into view.
  // All these rows are passed a second time, and the count of 120 below shows that none was
  // recorded again.
  for (const row of [65, 15, 3]) {
    await phone.mouse.wheel(0, -5000)
    await expect.poll(async () => (await rowOf(phone, next, row).boundingBox())?.y).toBeGreaterThan(0)
  }
  const shows = await recordsOf(phone, `${page}.list.row.show`)
  expect(shows).toHaveLength(120)
  expect(new Set(shows.map(({ name }) => name))).toHaveLength(120)
  expect(new Set(shows.map(({ link_0_ping_id }) => link_0_ping_id))).toHaveLength(120)
  // `link_0` describes the record itself and `link_1` the step before it. That step must carry the
  // ping of the first click, the one that opened the page.
  expect(shows.at(-1)).toMatchObject({
    link_0_component: next,
    link_1_component: first,
    link_1_ping_id: clicks[0]?.link_0_ping_id,
    link_1_event_name: clicks[0]?.link_0_event_name,
  })
})

test('cards in a shelf are seen when both the page and the shelf show them, and again when they return', async () => {
  const phone = await openScreen('TrackedShelf')
  const seen = async () => (await recordsOf(phone, 'tracked_shelf.shelf.card.show')).map(({ name }) => name)
  await phone.mouse.move(180, 400)

  // The shelf starts 1000 points down, so 200 points do not bring its cards far enough into view.
  await scroll(phone, 0, 200)
  await scroll(phone, 0, -200)
  expect(await seen()).toEqual([])
  await scroll(phone, 0, 600)
  // A width of 375 holds two cards of 150 and half of the third, and that half is enough.
  await expect.poll(seen).toEqual(['row-0', 'row-1', 'row-2'])
  await scroll(phone, 300, 0)
  await expect.poll(seen).toEqual(['row-0', 'row-1', 'row-2', 'row-3', 'row-4'])
  await scroll(phone, 0, -600)
  await scroll(phone, 0, 600)
  // Moved by 300, the shelf shows cards 2, 3 and 4. Leaving and coming back records these three
  // again: 5 + 3 = 8.
  await expect.poll(seen).toHaveLength(8)
})

test('what follows the rows of a list is seen at its place, not while rows are still to come', async () => {
  const phone = await openScreen('TrackedEnd')
  const seen = () => recordsOf(phone, 'tracked_end.list.end.show')
  await phone.getByText('row-11', { exact: true }).waitFor({ state: 'attached' })
  expect(await seen()).toEqual([])
  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 1000)
  await expect.poll(seen).toHaveLength(1)
})

test('scrolling measures nothing', async () => {
  const phone = await openScreen('TrackedScroll')
  // What every way to measure reads.
  await phone.evaluate(() => {
    // Replaces the getter by one that counts and then calls the original on the same element, so
    // the app still gets true values.
    const { get } = Object.getOwnPropertyDescriptor(HTMLElement.prototype, 'offsetTop') ?? {}
    const counter = Object.assign(window, { measured: 0 })
    Object.defineProperty(HTMLElement.prototype, 'offsetTop', {
      get() {
        counter.measured += 1
        return get?.call(this)
      },
    })
  })
  const measuredDuring = async (work: Promise<unknown>) => {
    const before = await phone.evaluate<number>('measured')
    await work
    return (await phone.evaluate<number>('measured')) - before
  }
  // The feed below has its pictures, too.
  await settle(phone)
  // Repeats until half a second passes without a reading; otherwise late work of the opening would
  // be blamed on the scrolling.
  await expect.poll(() => measuredDuring(phone.waitForTimeout(500))).toBe(0)

  expect(await measuredDuring(readThrough(phone, 'TrackedScroll', 'tracked_scroll.list.row.show'))).toBe(0)
})
