import type { StyleProp, ViewStyle } from 'react-native'

interface Props {
  data?: { accelerate_services?: readonly { name: string; logo?: string; target?: string }[] }
  style?: StyleProp<ViewStyle>
}

/** Services that make a member who looks for work easier to find. */
export const JobSpeedupServiceList = (_props: Props) => null
