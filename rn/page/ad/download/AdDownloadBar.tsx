import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import type { AdRecord } from '@/page/ad/AdRecord'
import { AdDownloadButton } from '@/page/ad/download/AdDownloadButton'
import type { AdDownloadOptions } from '@/page/ad/download/useAdDownload'

interface Props extends Pick<AdDownloadOptions, 'handlePing'> {
  newAdStyle: AdRecord
  /** A tap on the ad itself. */
  onPressCard: (press: GestureResponderEvent) => void
  /** Its width, among other things. */
  style?: StyleProp<ViewStyle>
}

/** The name of the app that an ad offers, what it asks for, and its button. */
export function AdDownloadBar({ newAdStyle, handlePing }: Props) {
  return <AdDownloadButton newAdStyle={newAdStyle} handlePing={handlePing} />
}
