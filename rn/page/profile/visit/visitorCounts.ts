/**
 * Builds formatters that shorten a count above a unit: 12345 with 10000 gives 1.2w. Blank or
 * unreadable input comes back as text.
 */
const shortened = (unit: number, suffix: string) => (value?: number | string | null) => {
  // Number would turn a blank text into 0, hence the detour by NaN.
  const count = typeof value === 'string' && !value.trim() ? Number.NaN : Number(value ?? Number.NaN)
  if (!Number.isFinite(count)) return String(value ?? '')
  if (count <= unit) return String(count)
  const quotient = count / unit
  return `${Number.isInteger(quotient) ? quotient : quotient.toFixed(1)}${suffix}`
}

export const formatVisitorCount = shortened(10_000, 'w')
export const formatIncreaseCount = shortened(1000, 'k')

/** How many new visitors a title tells of. */
export const parseTitleCount = (title = '') => Number(/新增\s*(\d+)\s*位访客/.exec(title)?.[1] ?? 0)
export const parseTitleCnt = parseTitleCount
