import { type StyleProp, View, type ViewStyle } from 'react-native'
import { calcPaddingBottom, vwv } from '@/components/scale/design750'
import { isIOS } from '@/core/device/isIOS'

interface Props {
  /** On iPhones. */
  no_margin?: boolean
  style?: StyleProp<ViewStyle>
  /** Elsewhere: it stands at the lower edge. */
  is_bottom?: boolean
}

/** Keeps the end of a page free of the phone's own bar. */
export function BottomSafeSpace({ no_margin, is_bottom, style }: Props) {
  const paddingBottom = calcPaddingBottom()
  if (isIOS()) return <View style={[{ marginTop: no_margin ? 0 : vwv(24), paddingBottom }, style]} />
  return <View style={{ paddingBottom: is_bottom ? paddingBottom : 0 }} />
}
