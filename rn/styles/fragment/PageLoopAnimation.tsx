import type { StyleProp, ViewStyle } from 'react-native'
import { FullWidthVectorAnimation } from '@/components/motion/FullWidthVectorAnimation'
import { isIOS } from '@/core/device/isIOS'

/** The loader of a whole page. On Android it begins a little higher. */
export const PageLoopAnimation = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <FullWidthVectorAnimation style={[{ marginTop: isIOS() ? 12 : -4 }, style]} />
)

export default PageLoopAnimation
