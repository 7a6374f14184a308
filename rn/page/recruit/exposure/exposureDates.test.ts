/*
 * Checks the date rules of a booking without any page: the window of days, the durations on offer,
 * where a booking can begin and how long it is until then. The clock is set in the tests that
 * depend on today. The others pass their dates in and go through `planBooking`, which joins the
 * durations with the free days and the cards.
 */
import { expect, test, vi } from 'vitest'
import { planBooking } from '@/page/recruit/exposure/bookingPlan'
import { bookingWindow, daysUntil, findBeginDate } from '@/page/recruit/exposure/exposureDates'

// An hour at which it is still yesterday in Greenwich.
const goTo = (time: string) => vi.setSystemTime(new Date(time))

test('the window begins tomorrow, by the local calendar', () => {
  goTo('2026-03-01T01:30')
  // Today, a Sunday, is left out. The first two days are named by their distance, and from the
  // third on by the weekday.
  const days = bookingWindow()
  expect(days).toHaveLength(14)
  expect(days.slice(0, 4).map(({ value, label }) => `${value} ${label}`)).toEqual([
    '2026-03-02 3月2日 明天',
    '2026-03-03 3月3日 后天',
    '2026-03-04 3月4日 周三',
    '2026-03-05 3月5日 周四',
  ])
})

// A duration is open up to 3 days with at least three of both, else up to 2 or 1 if either number
// equals it. So one free day and two cards offer "2天" but take one day. Two free days without
// cards still offer "2天", yet cannot be booked. Five days without cards match nothing, so no
// option is chosen.
test.each([
  // Free days, cards: what can be chosen, what is, how many days that takes, whether it can be booked.
  [5, 5, ['3天', '2天', '1天'], '3天', 3, true],
  [5, 2, ['2天', '1天'], '2天', 2, true],
  [2, 9, ['2天', '1天'], '2天', 2, true],
  [2, 0, ['2天', '1天'], '2天', 2, false],
  [1, 2, ['2天', '1天'], '2天', 1, true],
  [1, 5, ['1天'], '1天', 1, true],
  [5, 1, ['1天'], '1天', 1, true],
  [0, 1, ['1天'], '1天', 0, false],
  [5, 0, [], undefined, 0, false],
])('%i free days and %i cards', (free, balance, open, chosen, taken, canBook) => {
  // The day is a single digit after a fixed zero, which holds for up to nine free days.
  const available_date = Array.from({ length: free }, (_, day) => `2026-03-0${day + 1}`)
  const plan = planBooking({ available_date, balance })
  expect(plan.options.flatMap(({ text, disabled }) => (disabled ? [] : text))).toEqual(open)
  expect(plan.options[plan.chosen]?.text).toBe(chosen)
  expect(plan.dates).toEqual(available_date.slice(0, taken))
  expect(plan.canBook).toBe(canBook)
})

test('a picked duration counts only while it can be chosen', () => {
  const available_date = ['2026-03-02', '2026-03-04', '2026-03-05']
  // Place 2 is "1天".
  expect(planBooking({ available_date, balance: 3 }, 2).dates).toEqual(['2026-03-02'])
  // Place 0 is "3天", which two cards do not open, so the usual "2天" counts. The days taken need
  // not follow each other.
  expect(planBooking({ available_date, balance: 2 }, 0).dates).toEqual(['2026-03-02', '2026-03-04'])
})

test('a booking begins where its first and its last day are free', () => {
  goTo('2026-03-01T12:00')
  const days = bookingWindow()
  const taken = ['2026-03-02', '2026-03-05']
  // Length 1 skips the taken 2nd. Length 3 from the 3rd would end on the taken 5th, so it begins
  // on the 4th. Length 20 is cut at the window's last day, which is free, and begins on the 3rd.
  expect([1, 3, 20].map(length => findBeginDate(days, taken, length))).toEqual([1, 2, 1])
  const all = days.map(({ value }) => value)
  expect(findBeginDate(days, all, 1)).toBe(-1)
  // Each start runs into the window's last day, and that one is taken.
  expect(findBeginDate(days, all.slice(-1), 20)).toBe(-1)
})

test('how long it is until a booking begins', () => {
  goTo('2026-03-01T15:00')
  // From 15:00 it is 9 hours to the 2nd, which is 0 full days, plus 1. To the 3rd it is 33 hours,
  // so 1 plus 1.
  expect(['2026-03-02', '2026-03-03', '', 'soon'].map(daysUntil)).toEqual([1, 2, 0, 0])
})
