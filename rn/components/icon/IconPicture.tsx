import { type ColorValue, Image } from 'react-native'
import { type IconKind, iconPictures } from '@/components/icon/iconPictures'
import { square } from '@/components/scale/square'

interface Props {
  kind: IconKind
  size?: number
  width?: number
  height?: number
  color?: ColorValue
}

/** An icon that is only looked at: taps go to what lies beneath. */
export const IconPicture = ({ kind, size, width = size, height = size, color }: Props) => (
  <Image
    source={iconPictures[kind]}
    tintColor={color}
    style={width !== undefined && width === height ? square(width) : { width, height }}
  />
)
