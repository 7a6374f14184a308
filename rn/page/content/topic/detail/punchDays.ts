/*
 * Builds the cells of the punch strip, from six days ago to today, and marks those whose day is in
 * `dates`.
 */
import dayjs from 'dayjs'
import { dayOf } from '@/page/content/topic/detail/topicPosts'

/**
 * Sunday comes first because `day()` counts from Sunday as 0.
 */
const weekdays = ['日', '一', '二', '三', '四', '五', '六']

/** The last seven days. */
export function punchDays(dates: readonly string[], now = Date.now()) {
  return [6, 5, 4, 3, 2, 1, 0].map(back => {
    const day = dayjs(now).subtract(back, 'day')
    // Compared as text below, so a punch counts only if it is written as `dayOf` writes it.
    const date = dayOf(day.valueOf())
    return {
      date,
      name: back === 0 ? '今天' : weekdays[day.day()],
      number: day.date(),
      isToday: back === 0,
      isPunched: dates.includes(date),
    }
  })
}
