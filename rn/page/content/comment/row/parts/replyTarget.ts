import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { CommentRecord } from '@/page/content/record/comment/CommentRecord'

/** What the input answers: a comment, or an answer under it. Where either is disputed, so is what follows. */
export const replyTarget = (comment: CommentRecord, answer?: CommentRecord): ReplyTarget =>
  answer
    ? {
        ...answer,
        is_company_complaint: answer.is_company_complaint || comment.is_company_complaint,
        isLv2: true,
        cidLv1: comment.id,
      }
    : comment
