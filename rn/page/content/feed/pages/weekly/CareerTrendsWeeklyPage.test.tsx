/*
 * Tests the weekly report page through a fake host, from opening it by its route to what the
 * member sees and what is tracked. They cover the way back, the offer to subscribe, expired and
 * missing reports, failures with a retry, and replies that arrive too late or damaged. Tracking is
 * read from the log of the host, so the number of entries matters as much as their fields.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { cleanup, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>
const shows = ({ host }: Page) =>
  host.log.entries.filter(({ title }) => title === 'network_friend_weekly_show').map(({ detail }) => detail)

// The last row has no tab in its query and checks where the page leads by default.
test.each([
  ['tab=week_im', '消息'],
  ['tab=week_home', '人脉'],
  ['', '推荐'],
])('closed, the report of %j leads to the tab %s', async (query, title) => {
  const page = await openPage(`CareerTrendsWeeklyPage?${query}`)
  fireEvent.click(await page.findByLabelText('关闭'))
  await expect.poll(() => page.host.pages.pages[0]?.tab?.title).toBe(title)
})

test('the offer stands under the card that was tapped, until the member subscribes', async () => {
  const page = await openPage('CareerTrendsWeeklyPage')
  await page.findByText('不想错过好友的新变化？')
  const third = page.getByText(/满五年了/)
  // The offer is looked up anew at each call, because it is drawn under another card after the
  // tap. The bit is set when the offer comes later in the document than the third card.
  const isBelowThird = () =>
    Boolean(third.compareDocumentPosition(page.getByText('不想错过好友的新变化？')) & Node.DOCUMENT_POSITION_FOLLOWING)
  expect(isBelowThird()).toBe(false)
  fireEvent.click(third)
  await expect.poll(isBelowThird).toBe(true)

  // The subscription takes the offer away, and the title bar or page must then say so with 已订阅.
  fireEvent.click(page.getByText('订阅'))
  await expect.poll(() => page.queryByText('不想错过好友的新变化？')).toBeNull()
  expect(page.getByText('已订阅')).toBeTruthy()
  expect(shows(page)).toMatchObject([{ isSingle: false, change: 6, friend_num: 8 }])
})

// Both reports lack cards. The expired one is a success with a toast and one tracked view, while
// the other ends as empty with neither.
test.each([
  ['has expired', 'date=20240101', '这份周报已经看不到了', '抱歉，该周报已经失效了哦～', [{ isvalid: false }]],
  ['never was', 'date=20240108', '没有数据', undefined, []],
])('a report that %s', async (_what, query, text, toast, told) => {
  const page = await openPage(`CareerTrendsWeeklyPage?${query}`)
  await page.findByText(text)
  expect(page.queryByText('订阅周报')).toBeNull()
  expect(page.getByLabelText('关闭')).toBeTruthy()
  expect(page.host.overlays.toast?.text).toBe(toast)
  expect(shows(page)).toMatchObject(told)
})

// Just the report is replaced, and other requests keep their known replies. With an empty title
// the heading still reads 职场周报.
test('an expired report may come without cards and title', async () => {
  const reply = { result: 'ok', isvalid: 0, feeds: null, header_field: { title: '' } }
  const answer = (path: string, known: unknown) => (path.includes('weekly_report') ? reply : known)
  const page = await openPage('CareerTrendsWeeklyPage', { answer })
  await page.findByText('这份周报已经看不到了')
  page.getByText('职场周报')
})

test('whoever has left meanwhile is not told that the report has expired', async () => {
  let send: ((reply: object) => void) | undefined
  const answer = (path: string, reply: unknown) =>
    path.includes('weekly_report') ? new Promise<object>(resolve => (send = resolve)) : reply
  const page = await openPage('CareerTrendsWeeklyPage', { answer })
  // Waits until the request is really under way, otherwise the page would be gone before there is
  // a reply to hold back.
  await expect.poll(() => send).toBeTruthy()
  cleanup()
  // The reply arrives after the unmount, so neither the toast nor the tracked view may follow.
  send?.({ result: 'ok', isvalid: 0 })
  await hostAnswers()
  expect([page.host.overlays.toast, shows(page)]).toEqual([undefined, []])
})

// In the second row no request is ever answered, so the close button must work without any reply.
test.each([
  ['failed', { mood: 'failing' } as const],
  ['loads', { answer: () => new Promise(() => {}) }],
])('a report that %s has a way back', async (_state, switches) => {
  const page = await openPage('CareerTrendsWeeklyPage', switches)
  fireEvent.click(await page.findByLabelText('关闭'))
  await expect.poll(() => page.host.pages.pages[0]?.tab).toBeDefined()
})

test('after a failure the report can be asked for again', async () => {
  const page = await openPage('CareerTrendsWeeklyPage', { mood: 'failing' })
  const retry = await page.findByText('点击重试')
  // The failure is tracked with the same message that the request gave.
  expect(shows(page)).toMatchObject([{ error: true, error_msg: '服务开小差了，请稍后再试' }])
  // Switched before the tap, so that the retry is the first request to succeed.
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findByText(/满五年了/)
})

testDamagedReplies('/weekly_report', answer => openPage('CareerTrendsWeeklyPage', { answer }))
