import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { DownloadRequest } from '@/core/host/methods/AdMethods'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'

/** Has the host do something with an ad's app. How it goes is told to `downloadChanged`. */
export function downloadFileByHost({ id = '', download = {} }: DownloadAd, action: DownloadRequest['action']) {
  const { app_name: title = '', url: fileUrl = '', app_size: fileSize = 0 } = download
  KeltoNative.download_file?.(toJson({ title, fileUrl, action, fileSize, id }))
}
