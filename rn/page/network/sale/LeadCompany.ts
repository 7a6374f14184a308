import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

export const leadCompany = record(
  {
    id,
    webcid: text,
    name: text,
    clogo: text,
    /** Regions and industries, with a comma between each two. */
    city: text,
    domain: text,
    stage: text,
    /** How many work there, in words. */
    people: text,
    /** Open positions. */
    job_cnt: number,
  },
  'id',
)

/** A company to which something might be sold. */
export interface LeadCompany extends Shaped<typeof leadCompany> {}

/** Stand for filters that are not set. */
const placeholders = ['所属行业', '所在地区']

export function getTags({ id, city = '', domain = '' }: Partial<LeadCompany> = {}) {
  return id ? `${city},${domain}`.split(',').filter(tag => tag && !placeholders.includes(tag)) : []
}

export function getInfoString({ id, stage, people, job_cnt = 0 }: Partial<LeadCompany> = {}) {
  return id ? [stage, people, job_cnt > 0 && `${job_cnt}职位`].filter(Boolean).join(' ') : ''
}
