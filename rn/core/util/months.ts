import dayjs from 'dayjs'

/** The end of what still goes on. */
export const toDate = '至今'

function placeOf(month: string) {
  if (month === toDate) return Number.POSITIVE_INFINITY
  const [, year, inYear = 1] = /^(\d{4})(?:-(\d{1,2}))?/.exec(month) ?? []
  return Number(year) * 12 + Number(inYear)
}

/** Compares two months such as "2024-3": 1 when the first is later, nothing when one cannot be read. */
export function cmpTimes(a: string, b: string) {
  const [first, second] = [placeOf(a), placeOf(b)]
  if (first === second) return 0
  if (first > second) return 1
  return first < second ? -1 : undefined
}

export const isFutureMouth = (month: string) => month !== toDate && cmpTimes(month, dayjs().format('YYYY-MM')) === 1
