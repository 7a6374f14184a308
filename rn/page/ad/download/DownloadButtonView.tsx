import type { StyleProp, ViewStyle } from 'react-native'
import type { AdDownload } from '@/page/ad/download/useAdDownload'

interface Props {
  download: AdDownload
  style?: StyleProp<ViewStyle>
}

/** The button of an advertised app, filled as far as the download is. */
export function DownloadButtonView(_props: Props) {
  return null
}
