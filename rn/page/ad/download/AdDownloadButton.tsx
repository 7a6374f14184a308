import { DownloadButtonView } from '@/page/ad/download/DownloadButtonView'
import { type AdDownloadOptions, useAdDownload } from '@/page/ad/download/useAdDownload'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props extends Pick<AdDownloadOptions, 'handlePing'> {
  newAdStyle: AdRecord
}

/** Downloads, installs and opens the app that an ad offers. */
export function AdDownloadButton({ newAdStyle, handlePing }: Props) {
  return <DownloadButtonView download={useAdDownload({ ad: newAdStyle, handlePing })} />
}
