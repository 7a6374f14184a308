import { record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'

/** How a post rates a company; `total` counts tenths of a star. */
export const companyReviewDetail = record({ webcid: id, company_name: text, total: number })
