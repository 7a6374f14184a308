import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'

export const communicationRecord = record(
  {
    id,
    /** Of the talk in the host's messages. */
    mid: id,
    uid: id,
    name: text,
    avatar: text,
    company: text,
    position: text,
    /** About which job they talked. */
    job_name: text,
    /** What was said last, and when. */
    desc: text,
    time_desc: text,
    tags: listOf(record({ text, value: number })),
    tags_expire_time: id,
    /** It holds something that the member has not seen. */
    is_new: flag,
    /** 1 when it is older than a month. */
    is_history: number,
    /** 1 when the other side does not say who it is. */
    anonymous: number,
    /** Behind it the next page begins. */
    last_id: id,
  },
  'id',
)

/** Somebody with whom the member has talked about a job. */
export interface CommunicationRecord extends Shaped<typeof communicationRecord> {}
