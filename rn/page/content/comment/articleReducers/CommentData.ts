import type { CommentListEnvelope } from '@/page/content/record/comment/CommentRecord'

/** The comments of a page that keeps its state in a reducer store. */
export interface CommentData extends CommentListEnvelope {
  hot_lst?: CommentListEnvelope['lst']
  hot_n?: number
  /** Leads to the comments that are folded away. */
  low_quality_cmt?: { number?: number; target?: string }
  /** Answers whose news was counted: it may come again. */
  countedReplies?: readonly string[]
}
