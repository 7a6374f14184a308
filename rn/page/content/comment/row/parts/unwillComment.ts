import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { changeRecord } from '@/core/store/sharedRecord'
import { unwillCmtApi } from '@/page/content/comment/api/detailCommentApi'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'

/** The member thinks little of a comment or, the second time, takes that back. */
export async function unwillComment(comment: CommentRecord, ask = unwillCmtApi) {
  const cancel = comment.is_unwill ? 1 : 0
  try {
    const { data: answer } = await ask({ cid: comment.id, cancel })
    changeRecord(comment, () => (comment.is_unwill = cancel ? 0 : 1))
    if (!cancel) toast(answer?.is_landlord ? '作者踩过的评论，默认排序沉底' : '踩过的评论将减少曝光')
  } catch (error) {
    toast_error_handler(error)
  }
}
