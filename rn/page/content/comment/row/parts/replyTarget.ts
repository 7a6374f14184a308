import { isSameId } from '@/core/util/isSameId'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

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

/** The same for an answer that is known without its comment, which may be the one of a notice, or not be here at all. */
export function findReplyTarget(
  comments: readonly CommentRecord[],
  answer: CommentRecord,
  noticed?: string,
): ReplyTarget {
  const comment = comments.find(
    ({ id, cmt }) => isSameId(id, noticed) || cmt?.some(({ id }) => isSameId(id, answer.id)),
  )
  return comment ? replyTarget(comment, answer) : { ...answer, isLv2: true }
}
