/*
 * Asks the server how far the member's guide is filled in and reads the reply through a record of
 * parts, so that callers get the inner data itself, or an empty object where the reply has none.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const part = record({ complete: flag, id })
const guide = record({ work: part, education: part, base_info: part, is_student: flag, ab_result: id })

/** What the member still has to fill in before a resume can be sent. */
export interface CombinedGuide extends Shaped<typeof guide> {}

export const getCombinedGuideInfoV1 = (query: { ejid: string; abTag: 0 | 1 }): Promise<CombinedGuide> =>
  kel_get('sdk/profile/get_user_combined_guide_info_v1', query, AppConfig.node)
    .then(readAs(record({ data: guide })))
    .then(({ data = {} }) => data)
