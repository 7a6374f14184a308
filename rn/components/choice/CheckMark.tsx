/*
 * Shows one of two pictures at 16 by 16; a caller's style comes last in the list and can override
 * that size.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native'
import checkedMark from '@/resource/kit/choice/checked.png'
import uncheckedMark from '@/resource/kit/choice/unchecked.png'

interface Props {
  checked: boolean
  style?: StyleProp<ImageStyle>
}

const size = { width: 16, height: 16 }

export const CheckMark = ({ checked, style }: Props) => (
  <Image source={checked ? checkedMark : uncheckedMark} style={[size, style]} />
)
