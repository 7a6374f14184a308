import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { type CommentRecord, commentRecord } from '@/page/record/comment/CommentRecord'

/** An answer to a question about a company, or a reply to one. */
export interface AskingAnswer extends CommentRecord {
  /** The member follows the company that answers: `u` has its `webcid`. */
  concern_status?: boolean | number
}

const further = record({ concern_status: flag })

export const askingAnswer: Shape<AskingAnswer> = value => commentRecord(further(value))

const header = record({
  id,
  topicid: idIfAny,
  webcid: id,
  company: text,
  clogo: text,
  title: text,
  text,
  imgs: listOf(record({ url: text, turl: text, w: number, h: number })),
  time_str: text,
  /** Answers and replies together, and replies alone. */
  feeds_count: number,
  cmts: number,
  is_my_concern: flag,
  follow_count: number,
})

/** The question of a page. */
export interface AskingHeader extends Shaped<typeof header> {}

export const askingHeader: Shape<AskingHeader> = header
