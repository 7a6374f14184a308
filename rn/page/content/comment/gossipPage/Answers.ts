import type { AnswerListEnvelope, CommentListEnvelope } from '@/page/record/comment/CommentRecord'

/** A comment with the answers that are loaded: the first page as it came, and what followed. */
export interface Answers extends AnswerListEnvelope {
  /** So many the last page left out as improper. */
  isAmbiguity?: number
  /** The comment itself was deleted here. */
  deleted?: boolean
  /** What `comment_level2_loadMore` adds to. */
  comments?: CommentListEnvelope
}
