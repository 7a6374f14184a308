import { broadcastOf } from '@/core/events/broadcastOf'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import { unwillCmtApi } from '@/page/content/comment/api/detailCommentApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The author of the post thinks little of a comment: it sinks for everybody. */
export const commentUnwilled = broadcastOf({ tag: 'unwill_cmt', data: record({ fid: id, cid: id }, 'cid') })

interface Asked {
  ask?: typeof unwillCmtApi
  /** The post, where the comment answers nobody: it may sink. */
  fid?: FeedItem['id']
}

/** The member thinks little of a comment or, the second time, takes that back. */
export async function unwillComment(comment: CommentRecord, { ask = unwillCmtApi, fid }: Asked = {}) {
  const cancel = comment.is_unwill ? 1 : 0
  try {
    const { data: answer } = await ask({ cid: comment.id, cancel })
    changeRecord(comment, () => (comment.is_unwill = cancel ? 0 : 1))
    if (cancel) return
    const sinks = Boolean(answer?.is_landlord) && fid !== undefined
    if (sinks) commentUnwilled.send({ fid, cid: comment.id })
    toast(sinks ? '作者踩过的评论，默认排序沉底' : '踩过的评论将减少曝光')
  } catch (error) {
    toast_error_handler(error)
  }
}
