import { Image } from 'react-native'
import { type IconKind, iconPictures } from '@/components/icon/iconPictures'

interface Props {
  kind: IconKind
  size: number
  color: string
}

/** An icon that is only looked at: taps go to what lies beneath. */
export const IconPicture = ({ kind, size, color }: Props) => (
  <Image source={iconPictures[kind]} tintColor={color} style={{ width: size, height: size }} />
)
