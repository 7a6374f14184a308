import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { type CommentListEnvelope, commentRecord } from '@/page/record/comment/CommentRecord'

/** What such a page reads of a reply besides the list itself. */
export const furtherComments = record({
  hot_lst: listOf(commentRecord),
  hot_n: number,
  /** Leads to the comments that are folded away. */
  low_quality_cmt: record({ number, target: text }),
})

/** The comments of a page that keeps its state in a reducer store. */
export interface CommentData extends CommentListEnvelope, Shaped<typeof furtherComments> {
  /** Answers whose news was counted: it may come again. */
  countedReplies?: readonly string[]
}
