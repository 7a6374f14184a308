/*
 * Derives a company's funding stage from its id: 6 % 4 is 2, B轮.
 */
import type { Company } from '../../world/companies'

const stages = ['未融资', 'A轮', 'B轮', '已上市'] as const

export const stageOf = ({ id }: Company) => stages[id % stages.length] ?? stages[0]
