/** What members have wished somebody, rounded from ten thousand on. Nothing for what is no number. */
export function formatBlessValue(value?: number | string | null) {
  if (value === undefined || value === null || value === '') return ''
  const count = Number(value)
  if (Number.isNaN(count)) return ''
  return count < 10_000 ? String(count) : `${Math.round(count / 100) / 100}万`
}
