import type { GestureResponderEvent } from 'react-native'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'
import { type DownloadState, notStarted } from '@/page/ad/download/downloadSteps'

export interface AdDownloadOptions {
  ad: DownloadAd
  /** Tells the ad's server. A click comes with the press that it was. */
  handlePing: (event: number, press?: GestureResponderEvent) => void
  /** The older cards know an app by its address alone. */
  matchesAddressOnly?: boolean
  /** A press does nothing while the download runs. Not set: it pauses. */
  ignoresPressWhileRunning?: boolean
  /** The address of an ad with download type 3 is opened, not downloaded. */
  opensType3?: boolean
}

export interface AdDownload extends DownloadState {
  downloadFile: (press: GestureResponderEvent) => void
}

/** The advertised app: how far its download is, and what a press does next. `DownloadButtonView` draws it. */
export function useAdDownload(_options: AdDownloadOptions): AdDownload {
  return { ...notStarted, downloadFile() {} }
}
