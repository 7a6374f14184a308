import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

const count = record({ all_cnt: number, view_cnt: number, has_dynamic_cnt: number })

/** What a recruiter looks for, and how many talents there are for it. */
export const talentSubscription = record(
  {
    id,
    title: text,
    positions: text,
    query: text,
    companys: text,
    statistics_total: count,
    /** Since the recruiter last looked. */
    statistics_new_add: count,
  },
  'id',
)
export interface TalentSubscription extends Shaped<typeof talentSubscription> {}
