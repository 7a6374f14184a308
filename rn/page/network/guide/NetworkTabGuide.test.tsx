/*
 * Plays the guide through as a member would, from the first request to the opened network, and
 * checks both the screen and the events in the host's log. The helpers tap the first person on
 * offer and pick the guide's events out of that log. Two tables at the end pin down the pure
 * functions behind the progress and the tip.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { splitTip, stepAt } from '@/page/network/guide/guideSteps'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * Whoever is asked leaves the list, so the first button belongs to another person each time.
 */
const tap = (page: Page) => fireEvent.click(page.getAllByRole('button', { name: '好友' })[0] as HTMLElement)

/**
 * The clock moves on first, since a tap too soon after the last one does not count.
 */
function add(page: Page) {
  passTime(1000)
  tap(page)
}

const records = ({ host }: Page, name: string) =>
  host.log.entries.filter(({ title }) => title === `network_tab_guide_${name}`).map(({ detail }) => detail)

test('seven new friends open the network, one of them asked on a profile', async () => {
  const page = await openPage('NetworkTabGuide?isV7=1')
  await page.findByText('已完成 0 / 7')
  await page.findByText('季云舒')
  for (const step of [1, 2, 3, 4, 5, 6]) {
    add(page)
    expect(page.getByText(`已完成 ${step} / 7`)).toBeTruthy()
  }
  // Six were asked from the list, and this first person is among those gone from it.
  expect(page.queryByText('季云舒')).toBeNull()

  // The seventh request is made on the profile, so the guide must hear of it from another page. It
  // is logged as add_out, where the last test has add_in.
  fireEvent.click(page.getByText('柳依然'))
  const profile = await page.openTop()
  fireEvent.click(await profile.findByText('加好友'))
  expect(await page.findByRole('tab', { name: '推荐' })).toBeTruthy()
  expect(records(page, 'page_add_friend')).toHaveLength(7)
  expect(records(page, 'page_unlock')).toMatchObject([{ type: 'add_out' }])
  expect(page.host.overlays.shown).toEqual([])
})

test('after each of the first two requests the member sees whom it brings', async () => {
  const page = await openPage('NetworkTabGuide?isV7=1')
  await page.findByText('季云舒')
  for (const _time of [1, 2]) {
    add(page)
    // Of a double tap: somebody else has moved up.
    tap(page)
    // The second tap came without passTime, so it must not ask anybody: two rounds of two taps
    // leave two requests in the log.
    const line = await page.findByText(/家公司人脉/)
    expect(line.textContent).toBe('结成好友后可获得5家公司人脉')
    expect(page.getAllByText(/^可结识/)).toHaveLength(4)
    fireEvent.click(page.getByText('继续添加'))
    await expect.poll(() => page.queryByText(/家公司人脉/)).toBeNull()
  }
  expect(records(page, 'applied_dialog_show')).toHaveLength(2)
  expect(records(page, 'page_add_friend')).toHaveLength(2)
})

test('the last friend opens the network once, after a dialog', async () => {
  const page = await openPage('NetworkTabGuide?isV7=1', { account: 'recruiter' })
  await page.findByText('季云舒')
  add(page)
  add(page)
  // For this account two requests are enough to bring up the dialog.
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  fireEvent.click(page.getByText('进入人脉'))
  expect(await page.findByRole('tab', { name: '推荐' })).toBeTruthy()
  expect(records(page, 'page_unlock')).toMatchObject([{ type: 'add_in' }])
})

// Each step is worth 4 points above 70: 94 is 70 + 6 × 4, hence step 6.
test.each([
  [70, 0],
  [74, 1],
  [94, 6],
  [98, 7],
])('at %i %% so many steps are done: %i', (progress, step) => expect(stepAt(progress)).toBe(step))

// The first @ becomes the number. A second one ends the text, so 好友 is dropped from the last tip.
test.each([
  ['再加@位好友', { before: '再加', number: '7', after: '位好友' }],
  ['多加好友', { before: '多加好友', number: '', after: undefined }],
  ['加@位@好友', { before: '加', number: '7', after: '位' }],
])('the tip %s', (tip, parts) => expect(splitTip(tip)).toEqual(parts))

testDamagedReplies('/get_guide_remmend_users', answer => openPage('NetworkTabGuide?isV7=1', { answer }))
