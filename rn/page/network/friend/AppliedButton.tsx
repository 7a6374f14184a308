import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'

interface Props {
  style?: StyleProp<ViewStyle>
  btn_style?: StyleProp<ViewStyle>
}

/** Stands where the person was asked to become a friend. */
export const AppliedButton = ({ style, btn_style }: Props) => (
  <View style={style}>
    <Button type="button_s_exact_black_round" disabled style={btn_style}>
      已申请
    </Button>
  </View>
)
