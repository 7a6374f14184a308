import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** So many answers stand under a comment before "查看全部". */
const previewed = 2

/** The answers to show under a comment, each with its place among all. */
export const getVisibleLv2Comments = (replies: readonly CommentRecord[] = []) =>
  replies
    .map((comment, index) => ({ comment, index }))
    .filter(({ comment, index }) => index < previewed || comment.local_reply_display)

/** An answer that the reader has just written stays in sight beyond the previews; only the newest does. */
export function updateLocalReplyDisplay(replies: readonly CommentRecord[], answeredAt: number, reply: CommentRecord) {
  for (const other of [...replies, reply]) delete other.local_reply_display
  if (answeredAt + 1 >= previewed) reply.local_reply_display = true
}
