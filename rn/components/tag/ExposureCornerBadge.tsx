import { Image, type ImageStyle, type StyleProp } from 'react-native'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import corner from '@/resource/kit/badge/corner.png'

interface Props {
  /** Runs when the badge is seen for the first time. */
  onShow?: () => void
  style?: StyleProp<ImageStyle>
}

const atCorner = { position: 'absolute', right: 1, width: 46, height: 44 } as const

/** The mark of a chosen card, on its corner. */
export const ExposureCornerBadge = ({ onShow, style }: Props) => (
  <ExposureTracker once onShow={onShow}>
    <Image source={corner} style={[atCorner, style]} />
  </ExposureTracker>
)
