import dayjs, { type Dayjs } from 'dayjs'
import { range } from 'es-toolkit'

interface Day {
  date: string
  tag: 'invalid' | 'today' | 'valid'
}

const dayFormat = 'YYYY-MM-DD'

export const paddingZero = (number: number) => (number < 10 ? `0${number}` : String(number))

/** The days from one distance from the date to another, both included. */
const daysAround = (date: string | Dayjs, from: number, to: number, tag: Day['tag']): Day[] =>
  range(from, to + 1).map(distance => ({ date: dayjs(date).add(distance, 'day').format(dayFormat), tag }))

/** The seven days before today. */
export const get7Days = () => [
  ...[7, 6, 5, 4, 3, 2].map(days => dayjs(Date.now() - days * 86_400_000).format('MM.DD')),
  '昨日',
]

export const getFutureDays = (days: number) => [
  ...daysAround(dayjs(), 0, 0, 'today'),
  ...daysAround(dayjs(), 1, days, 'valid'),
]

/** What completes the date's week, from Monday to Sunday, before it or after it. */
export function getCurrentWeek(date: string | Dayjs, side: 'front' | 'behind') {
  const sinceMonday = (dayjs(date).day() + 6) % 7
  return side === 'front'
    ? daysAround(date, -sinceMonday, -1, 'invalid')
    : daysAround(date, 1, 6 - sinceMonday, 'invalid')
}

/** Whole weeks for a calendar, in which today and the given number of days after it can be chosen. */
export function getLatestDate({ days = 14, format = dayFormat } = {}) {
  const today = dayjs()
  return [
    ...getCurrentWeek(today, 'front'),
    ...getFutureDays(days),
    ...getCurrentWeek(today.add(days, 'day'), 'behind'),
  ].map(day => ({ ...day, formatDate: dayjs(day.date).format(format) }))
}

/** From the eighteenth birthday on. */
export const isAdult = (birthday: string) => dayjs(birthday).startOf('day').add(18, 'year').valueOf() <= Date.now()
