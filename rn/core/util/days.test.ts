/*
 * Sets the clock to chosen moments and checks calendar weeks, the last seven days, coming of age
 * and the comparison of months. The moments lie near the turn of a year, a month or a birthday,
 * where counting days goes wrong most easily.
 */
import { expect, test, vi } from 'vitest'
import { get7Days, getCurrentWeek, getLatestDate, isAdult } from '@/core/util/days'
import { cmpTimes, isFutureMouth } from '@/core/util/months'

/**
 * A time without a zone is read as local, so the expected days hold in any zone.
 */
const goTo = (time: string) => vi.setSystemTime(new Date(time))

test('a calendar has whole weeks around the days to choose from', () => {
  goTo('2026-12-30T23:30')
  const days = getLatestDate({ format: 'M月D日' })
  // 30 December 2026 is a Wednesday: two days before it, today, fourteen to choose from and four
  // to fill the last week make 21.
  expect(days).toHaveLength(21)
  expect(days.slice(0, 4)).toEqual([
    { date: '2026-12-28', tag: 'invalid', formatDate: '12月28日' },
    { date: '2026-12-29', tag: 'invalid', formatDate: '12月29日' },
    { date: '2026-12-30', tag: 'today', formatDate: '12月30日' },
    { date: '2026-12-31', tag: 'valid', formatDate: '12月31日' },
  ])
  expect(days.slice(-5).map(({ date, tag }) => `${date} ${tag}`)).toEqual([
    '2027-01-13 valid',
    '2027-01-14 invalid',
    '2027-01-15 invalid',
    '2027-01-16 invalid',
    '2027-01-17 invalid',
  ])
  // A Monday has nothing before it in its week, and a Sunday nothing after it.
  expect([getCurrentWeek('2026-12-28', 'front'), getCurrentWeek('2027-01-03', 'behind')]).toEqual([[], []])
})

test('the last seven days end with yesterday', () => {
  goTo('2026-03-03T12:00')
  expect(get7Days()).toEqual(['02.24', '02.25', '02.26', '02.27', '02.28', '03.01', '昨日'])
})

// The hour of birth does not count, so 18:00 is of age from midnight on. An empty birthday gives
// an invalid date, whose comparison is false.
test.each([
  ['2008-05-20', true],
  ['2008-05-21', false],
  ['2008-5-20 18:00', true],
  ['', false],
])('on 2026-05-20, somebody born on "%s" is of age: %s', (birthday, adult) => {
  goTo('2026-05-20T00:00')
  expect(isAdult(birthday)).toBe(adult)
})

// Months compare as numbers, so 10 is later than 9. '至今' is later than a month and equal to
// itself, a bare year precedes its months, and an empty text gives no answer.
test.each([
  ['2024-10', '2024-9', 1],
  ['2024-09', '2024-9', 0],
  ['2023-12', '2024-1', -1],
  ['2024-1', '至今', -1],
  ['至今', '至今', 0],
  ['2015', '2015-9', -1],
  ['', '2024-9', undefined],
])('of the months "%s" and "%s", the first is later: %s', (a, b, expected) => {
  expect(cmpTimes(a, b)).toBe(expected)
})

test('months to come', () => {
  goTo('2026-09-30T12:00')
  expect(['2026-9', '2026-10', '2027-01', '至今', ''].filter(isFutureMouth)).toEqual(['2026-10', '2027-01'])
})
