import dayjs from 'dayjs'
import { range } from 'es-toolkit'

/** So many days can be booked, from tomorrow on. */
export const windowLength = 14

const nearDays = ['今天', '明天', '后天']
const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']

/** The day at a distance from today, in local time. */
export function formatExposureDate(distance: number) {
  const day = dayjs().add(distance, 'day')
  const format = day.format('M月D日')
  const dayOfWeek = nearDays[distance] ?? weekdays[day.day()] ?? ''
  return { value: day.format('YYYY-MM-DD'), format, dayOfWeek, label: `${format} ${dayOfWeek}` }
}
type WindowDay = ReturnType<typeof formatExposureDate>

export const bookingWindow = () => range(1, windowLength + 1).map(formatExposureDate)

const lengths = [3, 2, 1]

/** What can be chosen. The days are the first that are free. */
export interface Duration {
  text: string
  disabled: boolean
}

/** Which durations can be chosen, and which one is at first: its place, or -1. */
export function applyDefaultDuration(freeDays: number, balance: number) {
  const isEither = (count: number) => freeDays === count || balance === count
  const most = freeDays >= 3 && balance >= 3 ? 3 : ([2, 1].find(isEither) ?? 0)
  const options = lengths.map((length): Duration => ({ text: `${length}天`, disabled: length > most }))
  return { options, chosen: lengths.indexOf(most) }
}

/** The days that a duration takes, by its place. */
export const datesOf = (available: readonly string[], chosen: number) => available.slice(0, lengths[chosen] ?? 0)

/** The first day of the window on which a booking of so many days can begin, or -1. Only its ends must be free. */
export const findBeginDate = (days: readonly WindowDay[], taken: readonly string[], length: number) =>
  days.findIndex((day, at) => {
    const last = days[Math.min(at + length - 1, days.length - 1)]
    return ![day.value, last?.value ?? ''].some(value => taken.includes(value))
  })

/** How many days it is until a booking begins: 1 for tomorrow. 0 for a day that cannot be read. */
export function daysUntil(date = '') {
  const begin = dayjs(date).startOf('day')
  return begin.isValid() ? begin.diff(dayjs(), 'day') + 1 : 0
}
