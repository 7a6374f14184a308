import { toJson } from '@/core/host/Json'
import { dismiss_progress_dialog, show_progress_dialog } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { reportSlip } from '@/core/tracking/reportSlip'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { localUri } from '@/page/content/comment/input/localUri'
import { mentionsIn } from '@/page/content/comment/input/mentionMap'
import { nativeUploadImage } from '@/page/content/comment/input/nativeUploadImage'
import { getDefaultName, mayForward } from '@/page/content/comment/userNames'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

export interface CommentSending<Result = unknown> {
  /** Where these are given, a comment goes out under the one that is chosen: the member sees it beside the text. */
  commentUserNames?: readonly CommentUserName[]
  /** Sends the comment. False, and no answer, say that it has not been sent. */
  sendComment: (input: CommentSendInput, name?: CommentUserName) => Promise<Result | false | undefined>
  /** Has the last word before anything leaves the phone: false, or a failure, calls it off. */
  beforeSend?: () => unknown
  onSendSuccess?: (result: Result, input: CommentSendInput, name?: CommentUserName) => void
  onSendError?: (error: unknown) => void
  emptyTip?: string
  showScoreRating?: boolean
}

/** In UTF-16 units, as the server counts. */
export const maxTextLength = 1000

/** Sends the draft, one at a time. It is kept until the comment is there. */
export function useCommentSend<Result>(draft: CommentDraft, sending: CommentSending<Result>, close: () => void) {
  const { react_id } = usePageContext()
  const { sendComment, beforeSend, onSendSuccess, onSendError, emptyTip, showScoreRating, commentUserNames } = sending

  return async () => {
    const { text: typed, picture, forward, mentions } = draft
    const score = (showScoreRating && draft.score) || undefined
    const text = typed.trim() || (score && !picture ? `给出了${score}分的评分` : '')
    if (!text && !picture) return toast(emptyTip || '评论不能为空')
    if (text.length > maxTextLength) return toast(`字数太长，已超出${text.length - maxTextLength}字`)
    const name = getDefaultName(commentUserNames ?? [])
    if (commentUserNames && !name)
      return toast(commentUserNames.length > 0 ? '请先选择评论身份' : '正在确认评论身份，请稍候')
    if (draft.isSending) return

    draft.isSending = true
    show_progress_dialog('发送中...')
    const end = () => {
      draft.isSending = false
      dismiss_progress_dialog()
    }

    let input: CommentSendInput
    let result: Result | false | undefined
    try {
      if (!(await isAllowed(beforeSend))) return end()
      input = {
        react_id,
        pic_ids: await nativeUploadImage(picture, name?.username_type),
        at_user_info: toJson(mentionsIn(text, mentions)),
        text,
        auto_spread: forward && mayForward(name) ? 1 : 0,
        inputImgUri: localUri(picture),
        ...(score && { score }),
      }
      result = await sendComment(input, name)
    } catch (error) {
      end()
      // What carries nothing has been told already.
      if (!error) return
      const text = !reportSlip(error) && textOf(error)
      if (text) toast(text)
      onSendError?.(error)
      return
    }

    end()
    if (result === false || result === undefined || result === null) return
    draft.forget({ text: typed, picture })
    onSendSuccess?.(result, input, name)
    // The member may have gone on to another comment.
    if (draft.isShown && !draft.hasContent) close()
  }
}

const isAllowed = async (beforeSend: CommentSending['beforeSend']) => {
  try {
    return (await beforeSend?.()) !== false
  } catch (error) {
    reportSlip(error)
    return false
  }
}

function textOf(error: unknown) {
  if (typeof error === 'string') return error
  if (typeof error !== 'object' || !error) return ''
  const { message, msg, error_msg } = error as Record<string, string | undefined>
  return message || msg || error_msg || '网络错误'
}
