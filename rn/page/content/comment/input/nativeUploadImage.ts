import { askHost } from '@/core/host/askHost'
import { readJson, toJson } from '@/core/host/Json'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { toast } from '@/core/message/toast'
import { CommentUserNameType } from '@/page/content/comment/userNames'

/** A watermark names the member: it has no place under another name. */
const isUnnamed = (username_type: number) => username_type !== 0 && username_type !== CommentUserNameType.realName

/**
 * Answers the id of the uploaded picture, and an empty text where there is none to upload. A failure has been told to the
 * member when it comes, and so carries nothing.
 */
export async function nativeUploadImage(fpath?: string, username_type = 0) {
  if (!fpath) return ''
  const answer = await askHost(
    KeltoNativeFeed.uploadImage2,
    toJson({ fpath, wm: isUnnamed(username_type) ? 0 : 1, username_type }),
  )
  const { pic_id, error_msg } = readJson(answer, {})
  if (pic_id) return pic_id
  toast(error_msg || '发送失败，稍后点击重试')
  return Promise.reject()
}
