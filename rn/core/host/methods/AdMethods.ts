import type { Json } from '@/core/host/Json'

export interface DownloadRequest {
  /** The ad's. */
  id: string | number
  title: string
  fileUrl: string
  fileSize: number | string
  action: 'download' | 'pause' | 'install' | 'open'
}

/** The result is 1 when the host did it. */
type ShakeAnswer = (react_id: string, adId: string, result: number) => void

export interface AdMethods {
  /** Facts about the device that ads are asked for with. */
  getAppLaunchTimeAndSystemTime: (answer: (text: Json<Record<string, string>>) => void) => void
  startShakeListener: (react_id: string, adId: string, sensitivity: number, answer: ShakeAnswer) => void
  stopShakeListener: (react_id: string, adId: string, answer: ShakeAnswer) => void
  preloadAdCard: (ad: Json<object>) => void
  /** How it goes comes as the event "action.update.download_file.status". */
  download_file: (request: Json<DownloadRequest>) => void
}
