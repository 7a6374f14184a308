/*
 * Words a past time by its distance from now: minutes, hours within the same day, yesterday, and
 * after that a date, with the year only when it is another one.
 */
import dayjs from 'dayjs'

const minute = 60_000
const hour = 60 * minute

/** When something about a job happened, seen from now. */
export function format_for_jobs(time: number) {
  const now = dayjs()
  const then = dayjs(time)
  const passed = now.valueOf() - time
  // At least 1, so a time seconds ago or slightly ahead reads '1分钟前'. Minutes are tried before
  // days: 23:50 seen at 00:10 is '20分钟前', not '昨天'.
  const minutes = Math.max(1, Math.floor(passed / minute))
  if (minutes < 60) return `${minutes}分钟前`
  if (then.isSame(now, 'day')) return `${Math.max(1, Math.floor(passed / hour))}小时前`
  if (then.isSame(now.subtract(1, 'day'), 'day')) return '昨天'
  return then.format(then.isSame(now, 'year') ? 'MM-DD' : 'YYYY-MM-DD')
}
