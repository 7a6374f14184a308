import dayjs from 'dayjs'

/** Times in seconds are smaller, in milliseconds greater. */
const firstInMilliseconds = 1e11

const dateOf = (crtime: number | string) => {
  const at = Number(crtime)
  if (Number.isNaN(at)) return dayjs(crtime)
  return dayjs(at < firstInMilliseconds ? at * 1000 : at)
}

/** When something was given or earned: as short as it can be told. */
export function recordTime(crtime: number | string = '') {
  const date = dateOf(crtime)
  if (crtime === '' || !date.isValid()) return ''
  const now = dayjs()
  if (date.isSame(now, 'day')) return date.format('HH:mm')
  return date.format(date.isSame(now, 'year') ? 'MM-DD HH:mm' : 'YYYY-MM-DD HH:mm')
}
