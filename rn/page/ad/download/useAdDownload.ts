import { useLayoutEffect, useRef, useState } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { openSchema } from '@/core/navigation/openSchema'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'
import { type DownloadChange, isAbout } from '@/page/ad/download/downloadChanged'
import { joinDownloads } from '@/page/ad/download/downloadControls'
import { downloadFileByHost } from '@/page/ad/download/downloadFileByHost'
import {
  type DownloadState,
  downLoadPings,
  type HandlePing,
  notStarted,
  setDownloadStatus,
} from '@/page/ad/download/downloadSteps'

export interface AdDownloadOptions {
  ad: DownloadAd
  /** Tells the ad's server. A click comes with the press that it was. */
  handlePing: HandlePing<GestureResponderEvent>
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

/** What a press asks of the host. */
const requests = { '': 'download', pause: 'download', download: 'pause', install: 'install', open: 'open' } as const

/** The advertised app: how far its download is, and what a press does next. `DownloadButtonView` draws it. */
export function useAdDownload(options: AdDownloadOptions): AdDownload {
  const { ad, handlePing, matchesAddressOnly, ignoresPressWhileRunning, opensType3 } = options
  const [state, setState] = useState(notStarted)
  /** The host may say several things before the next drawing. */
  const latest = useRef(state)

  const take = useEffectEvent((change: DownloadChange) => {
    if (!isAbout(change, ad, matchesAddressOnly)) return
    const before = latest.current.downLoadAction
    latest.current = setDownloadStatus(latest.current, change, ad)
    setState(latest.current)
    return { ad, handlePing, before, after: latest.current.downLoadAction }
  })
  useLayoutEffect(() => joinDownloads(take), [])

  const downloadFile = useTapOnce((press: GestureResponderEvent) => {
    const { downLoadAction: action } = latest.current
    const { download_type, url } = ad.download ?? {}
    if (action === 'download' && ignoresPressWhileRunning) return

    downLoadPings(action, handlePing, press)
    if (action === 'over') return
    if (opensType3 && download_type === 3) openSchema('', url)
    else if (download_type === 1 && action === 'open') openSchema('', ad.landing_url)
    else downloadFileByHost(ad, requests[action])
  })
  return { ...state, downloadFile }
}
