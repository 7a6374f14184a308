import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'

/** The score in two parts, of which the second is drawn smaller. */
export function scoreParts(influence: unknown): readonly [integer: string, decimals: string] {
  if (!Number(influence)) return ['-', '--']
  const [integer, decimals] = String(influence).split('.')
  return [integer || '0', decimals || '00']
}

/** What a company is, in one line. */
export const factsOf = ({ stage, people, jobs_cnt = 0 }: CompanyCardRecord, separator: string) =>
  [stage, people, jobs_cnt > 0 && `${jobs_cnt}个职位`].filter(Boolean).join(separator)
