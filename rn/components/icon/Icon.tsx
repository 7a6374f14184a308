import { type StyleProp, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'

interface Props {
  kind: IconKind
  /** Both sides, where one is not given. */
  size?: number
  width?: number
  height?: number
  color?: string
  style?: StyleProp<ViewStyle>
  onClick?: () => void
}

const nothing = () => {}

/** An icon takes the taps on its own area: inside a pressable row it needs the row's handler. */
export const Icon = ({ kind, size = 32, width = size, height = size, color, style, onClick = nothing }: Props) => (
  <TouchableWithoutFeedback onPress={onClick}>
    <View style={style}>
      <IconPicture kind={kind} width={width} height={height} color={color} />
    </View>
  </TouchableWithoutFeedback>
)
