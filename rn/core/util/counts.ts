const tenThousand = 10_000

/** From ten thousand on, a count is given in that unit, cut to one decimal. */
const cutTo = (count: number, unit: string) =>
  count >= tenThousand ? `${Math.floor(count / 1000) / 10}${unit}` : count

export const formatNum = (count: unknown) => cutTo(Number(count) || 0, '万')
export const formatNumber = (count: unknown) => cutTo(Number(count), 'w')

/** A count too small to impress is not shown. */
const shownFrom = (least: number) => (count?: number | null) => {
  if (!count || count < least) return ''
  return count < tenThousand ? count : `${Math.ceil(count / 1000) / 10}万`
}
export const formatViewCount = shownFrom(1000)
export const formatActionCount = shownFrom(30)

const units = ['', '万', '亿', '万亿']

/** A count in the largest unit that it fills, with one decimal. */
export function convertWanSep(count: unknown) {
  const whole = Math.trunc(Number(count)) || 0
  const power = [1, 2, 3].filter(step => whole >= tenThousand ** step).length
  return { value: power ? (whole / tenThousand ** power).toFixed(1) : String(whole), suffix: units[power] ?? '' }
}

export function convertWan(count: unknown) {
  const { value, suffix } = convertWanSep(count)
  return value + suffix
}

export function parseNum(value: unknown) {
  const count = Number(value) || 0
  return count < 1000 ? count : `${Number((count / 1000).toFixed(1))}k`
}
