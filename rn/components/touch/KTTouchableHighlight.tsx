import { TouchableHighlight, type TouchableHighlightProps } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { useTrackedPress } from '@/core/exposure/useTrackedPress'

/** A pressable view that lies on another ground while it is pressed. It holds one child. */
export const KTTouchableHighlight = ({ onPress, ...props }: TouchableHighlightProps) => (
  <TouchableHighlight
    accessibilityRole="button"
    underlayColor={useTheme().tokens['common-border']}
    activeOpacity={1}
    {...props}
    onPress={useTrackedPress(onPress)}
  />
)
