import { isIOS } from '@/core/device/isIOS'
import { askHost } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'

export interface UploadedImage {
  /** Missing when the upload failed. */
  pic_id?: string
  error_msg?: string
  [field: string]: unknown
}

export const isSupportUploadV2 = () => Boolean(KeltoNative.uploadImage2)

/** Uploads a picture of this phone. What the options mean is the host's; older hosts do not take them. */
export async function uploadImage(path = '', options: object = {}): Promise<UploadedImage> {
  const { uploadImage, uploadImage2 } = KeltoNative
  if (!uploadImage && !uploadImage2) return Promise.reject({ error_msg: '客户端不支持文件上传' })
  const fpath = isIOS() ? path.replace(/^file:\/\//i, '') : path
  const answer = uploadImage2
    ? await askHost(uploadImage2, toJson({ ...options, fpath }))
    : await askHost(uploadImage, fpath)
  return JSON.parse(answer ?? '') ?? {}
}
