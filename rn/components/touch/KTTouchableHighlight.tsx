import { TouchableHighlight, type TouchableHighlightProps } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { type Throttled, useTouchableProps } from '@/components/touch/KTTouchableOpacity'

interface Props extends TouchableHighlightProps, Throttled {}

/** A pressable view that lies on another ground while it is pressed. It holds one child. */
export const KTTouchableHighlight = (props: Props) => (
  <TouchableHighlight
    underlayColor={useTheme().tokens['common-border']}
    activeOpacity={1}
    {...useTouchableProps(props)}
  />
)
