import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { type CommentRecord, type CommentUser, commentRecord } from '@/page/record/comment/CommentRecord'
import { postImage } from '@/page/record/feed/PostBlock'

/** Who answers: a member, or a company, which has a `webcid`. */
export interface AskingAuthor extends CommentUser {
  is_company?: boolean | number
  /** Opens the profile. Who writes under another name has none. */
  dstu?: string
}

/** An answer to a question about a company, or a reply to one. */
export interface AskingAnswer extends CommentRecord {
  u?: AskingAuthor
  /** The member follows the company that answers. */
  concern_status?: boolean | number
}

const further = record({ concern_status: flag, u: record({ is_company: flag, dstu: text }) })

export const askingAnswer: Shape<AskingAnswer> = value => commentRecord(further(value))

const header = record(
  {
    id,
    topicid: idIfAny,
    webcid: text,
    company: text,
    clogo: text,
    title: text,
    text,
    imgs: listOf(postImage),
    time_str: text,
    /** Answers and replies together, and replies alone. */
    feeds_count: number,
    cmts: number,
    is_my_concern: flag,
    follow_count: number,
  },
  'id',
)

/** The question of a page. */
export interface AskingHeader extends Shaped<typeof header> {}

export const askingHeader: Shape<AskingHeader> = header
