/*
 * Asks the server for talks and reads its answers into typed records. One call brings a page of a
 * list, one brings a single talk afresh, and one reports that a talk's news was seen.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { type CommunicationRecord, communicationRecord } from '@/page/job/contact/CommunicationRecord'
import { COUNT } from '@/page/job/contact/communicationConstants'

/**
 * One shape serves the recent, tabbed and anonymous lists alike, so callers must expect parts of
 * it to be absent.
 */
const talks = record({
  listData: record({ data: listOf(communicationRecord), last_id: id, is_history: number, remain: asItCame<unknown>() }),
  countInfo: record({ has_recent_record: flag, has_history_record: flag }),
  preferenceInfo: record({ positions: listOf(filledText), salary_str: text }),
  showAnimatedChat: flag,
  anonymousTotal: number,
})

/** A page of talks, and what the first one says beside them. */
export interface Talks extends Shaped<typeof talks> {}

interface Query {
  last_id?: number | string
  is_history?: number
  tab?: string
}

/**
 * Without a `last_id`, or with an undefined one, the request says 0 and so starts at the top.
 */
export const getTalks = (path: string, { last_id = 0, ...query }: Query): Promise<Talks> =>
  kel_get(path, { last_id, count: COUNT, ...query }, AppConfig.node).then(readAs(talks))

/** One record as it is now. */
export const getCurrentTalk = (current_id: number | string) =>
  kel_get('job/v3/current_contact_record', { uid: currentPage.auth_info.u, current_id }).then(
    readAs(record({ data: communicationRecord })),
  )

/** The member has seen what is new in it. */
export function tellTalkSeen({ id, is_new, tags = [], tags_expire_time: expire }: CommunicationRecord) {
  if (!is_new) return
  // A tag without a value counts as 0: values of 2, none and 1 give an `incr` of 3.
  const incr = tags.reduce((sum, { value = 0 }) => sum + value, 0)
  // Nobody waits for this, and a failure is dropped without a word to the member.
  kel_get('sdk/jobs/update_job_recent_communicated_view', { id, expire, incr }, AppConfig.node).catch(() => {})
}
