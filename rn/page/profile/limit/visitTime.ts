import dayjs from 'dayjs'

// When somebody visited a profile.

const date = /^\d{4}-(0?[1-9]|1[0-2])-(0?[1-9]|[12]\d|3[01])(?!\d)/

export const isStringDate = (value: unknown): value is string => typeof value === 'string' && date.test(value)

const weekdays = ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六']

/** A time in seconds, the shorter the later it was. */
export function formatForMessage(seconds: number) {
  const time = dayjs(seconds * 1000)
  const days = dayjs().startOf('day').diff(time.startOf('day'), 'day')
  if (days === 0) return time.format('HH:mm')
  if (days === 1) return '昨天'
  return days < 7 ? weekdays[time.day()] : time.format('MM-DD')
}

/** The server gives a date, or a text that is ready. That may begin with a date, too. */
export function formatVisitTime<Value>(value: Value) {
  const time = isStringDate(value) ? dayjs(value) : undefined
  return time?.isValid() ? formatForMessage(time.unix()) : value
}
