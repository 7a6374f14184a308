import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { DownloadRequest } from '@/core/host/methods/AdMethods'
import { toast } from '@/core/message/toast'
import { isWebAddress } from '@/core/util/urls'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'

/**
 * Has the host do something with an ad's app. How it goes is told to `downloadChanged`. An ad comes from a stranger: the
 * files of the phone are none of its business.
 */
export function downloadFileByHost({ id = '', download = {} }: DownloadAd, action: DownloadRequest['action']) {
  const { app_name: title = '', url: fileUrl = '', app_size: fileSize = 0 } = download
  if (!isWebAddress(fileUrl)) {
    toast('暂时无法下载')
    return
  }
  KeltoNative.download_file?.(toJson({ title, fileUrl, action, fileSize, id }))
}
