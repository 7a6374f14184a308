/*
 * Draws one round picture, placed absolutely; the caller's `style` comes last, so it sets the
 * place and can override the size.
 */
import type { ImageStyle, StyleProp } from 'react-native'
import { KTImage } from '@/components/image/KTImage'
import { circle, scaleSize } from '@/components/scale/design750'

interface Props {
  image: string
  size?: number
  style?: StyleProp<ImageStyle>
}

export const NoticeAvatarImage = ({ image, size = 98, style }: Props) => (
  <KTImage source={{ uri: image }} style={[{ position: 'absolute' }, circle(scaleSize(size)), style]} />
)
