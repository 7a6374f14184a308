/*
 * Sets the name of an app beside its download button. The state of the download lives in
 * useAdDownload, and its result goes whole to DownloadButtonView.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { DownloadButtonView } from '@/page/ad/download/DownloadButtonView'
import { type AdDownloadOptions, useAdDownload } from '@/page/ad/download/useAdDownload'

/**
 * The name takes all the room that the button leaves, and is cut after one line.
 */
const { Bar, Name } = makeParts(tokens => ({
  Bar: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** The app that an older ad offers. The host knows it by its address alone. */
export function Style1AdApp(props: Pick<AdDownloadOptions, 'ad' | 'handlePing'>) {
  const download = useAdDownload({ ...props, matchesAddressOnly: true })
  return (
    <Bar>
      <Name numberOfLines={1}>{props.ad.download?.app_name}</Name>
      <DownloadButtonView download={download} />
    </Bar>
  )
}
