import { toast } from '@/core/message/toast'
import { sendShareFeedImgEmitter } from '@/page/post/actions/scriptEvents'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface From {
  react_id: string
  /** What was tapped: for who records it. */
  fr: string
}

/** Has the page share a comment as a picture, unless a company disputes it. */
export function shareComment(info: CommentRecord, from: From) {
  if (info.is_company_complaint) toast('该内容存在争议，暂时无法分享')
  else sendShareFeedImgEmitter({ type: 'cmt', info, ...from })
}
