/** From and to, in thousands a month. */
export type SalaryRange = readonly [low: number, high: number]

const lowest = 1
export const highest = 260

/** The whole scale: no salary is asked for. */
export const anySalary: SalaryRange = [lowest, highest]

/** What is offered. They overlap: only one that has both ends of a range is its label. */
export const SALARY_RANGE_OPTIONS: { low: number; high?: number; label: string }[] = [
  { low: 1, high: 3, label: '3k以下' },
  { low: 3, high: 7, label: '3k~7k' },
  { low: 7, high: 15, label: '7k~15k' },
  { low: 10, high: 20, label: '10k~20k' },
  { low: 15, high: 30, label: '15k~30k' },
  { low: 30, high: 50, label: '30k~50k' },
  { low: 50, high: 100, label: '50k~100k' },
  { low: 100, high: 150, label: '100k~150k' },
  { low: 150, high: 200, label: '150k~200k' },
  { low: 200, high: 260, label: '200k~260k' },
  { low: 260, label: '260k以上' },
]

export const isAnySalary = ([low, high]: SalaryRange) => low === lowest && high === highest

/** The label of a range that is offered; empty for others. */
export function getSalaryRangeLabel(low: number, high: number) {
  if (isAnySalary([low, high])) return '全部'
  return SALARY_RANGE_OPTIONS.find(range => range.low === low && (range.high ?? high) === high)?.label ?? ''
}

/** Any range in words. Some pages write a large K. */
export function salaryRangeText([low, high]: SalaryRange, k = 'k') {
  if (isAnySalary([low, high])) return '全部'
  if (low === lowest) return `${Math.max(high, 1)}${k}以下`
  return high === highest ? `${low}${k}以上` : `${low}${k}~${high}${k}`
}

/** The range that such a text means. */
export function salaryRangeOf(text: string): SalaryRange {
  const [from = '', to] = text.split('~')
  if (text.includes('k以下')) return [lowest, Number.parseInt(text, 10)]
  if (text.includes('k以上')) return [Number.parseInt(text, 10), highest]
  return from && to !== undefined ? [Number.parseInt(from, 10), Number.parseInt(to, 10)] : anySalary
}
