import { moreOptionsQueryParamsMap } from '@/page/job/filter/moreOptions'
import type { Company } from '../../world/companies'

const stages = ['未融资', 'A轮', 'B轮', '已上市'] as const

export const stageOf = ({ id }: Company) => stages[id % stages.length] ?? stages[0]

/** The staff of a company in the ranges that one can filter by. */
export function scaleOf({ staff }: Company) {
  const count = Number.parseInt(staff, 10)
  const scales = Object.keys(moreOptionsQueryParamsMap.company_scales)
  return scales.findLast(scale => Number.parseInt(scale, 10) <= count)
}
