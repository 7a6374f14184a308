import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { FullWidthVectorAnimation } from '@/components/motion/FullWidthVectorAnimation'

const styles = StyleSheet.create({ player: { marginTop: Platform.OS === 'android' ? -4 : 12 } })

/** The loader of a whole page. On Android it begins a little higher. */
export const PageLoopAnimation = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <FullWidthVectorAnimation style={[styles.player, style]} />
)
