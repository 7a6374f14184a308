import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, text } from '@/core/record/values'
import { mainRequest } from '@/core/request/mainRequest'

const part = record({ complete: flag, id })
const guide = record({ work: part, education: part, base_info: part, is_student: flag, ab_result: id })

/** What the member still has to fill in before a resume can be sent. */
export interface CombinedGuide extends Shaped<typeof guide> {}

const reply = readAs(record({ result: text, data: guide }))

interface Query {
  ejid: string
  abTag: 0 | 1
}

/** `tolerates` says of which refusals there is simply nothing to tell. */
export const getCombinedGuideInfoV1 = (query: Query, tolerates?: () => boolean): Promise<CombinedGuide> =>
  mainRequest('sdk/profile/get_user_combined_guide_info_v1', query, AppConfig.node, { method: 'GET' }, tolerates)
    .then(reply)
    .then(({ result, data = {} }) => (result === 'ok' ? data : {}))
