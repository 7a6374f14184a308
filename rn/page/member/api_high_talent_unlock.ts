import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { filledText, id, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

// The fields are ours until the server's own are known. Whoever was opened comes with a name.
const highTalentReply = record({ name: filledText, trackable_token: text, left_num: id })

/** Spends one of the month's unlocks on somebody much sought after. */
export const api_high_talent_unlock = (fields?: object) =>
  kt_get(`${AppConfig.node}sdk/jobs/recruiter/high_talent_unlock`, { ...fields }, { outlivesPage: true }).then(
    readAs(highTalentReply),
  )
