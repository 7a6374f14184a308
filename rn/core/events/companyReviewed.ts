import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'

/** The member's rating of a company is online. */
export const companyReviewed = broadcastOf({ action: 'review_company_success', data: record({ webcid: id }) })
