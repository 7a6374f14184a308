import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'

interface Props {
  buttonText?: string
  onPress?: () => void
  /** For its place; the look is fixed. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', minHeight: 52, borderRadius: 6, backgroundColor: '#3B7AFF' },
  label: { fontSize: 18, color: '#ffffff' },
})

/** For callers who name it: the button that saves a form. `Button` is the usual one. */
export const SaveButton = ({ buttonText = '保存', onPress, style }: Props) => (
  <KTTouchableOpacity activeOpacity={0.8} onPress={onPress} style={[style, styles.box]}>
    <Text style={styles.label}>{buttonText}</Text>
  </KTTouchableOpacity>
)
