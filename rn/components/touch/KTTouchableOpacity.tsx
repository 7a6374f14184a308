import type { TouchableOpacityProps } from 'react-native'
import { longPressAction } from '@/components/touch/longPressAction'
import { Touchable } from '@/components/touch/Touchable'
import { usePress } from '@/components/touch/usePress'

export interface Throttled {
  /** After a press, further ones within this many milliseconds are ignored. */
  pressThrottle?: number
}

interface Props extends TouchableOpacityProps, Throttled {}

/** A pressable view that dims its content while it is pressed. */
export const KTTouchableOpacity = (props: Props) => <Touchable {...useTouchableProps(props)} />

/** What makes a touchable of the platform one of the app. */
export function useTouchableProps<Own extends Pick<Props, 'onPress' | 'onLongPress' | 'pressThrottle'>>(props: Own) {
  const { pressThrottle, onPress, onLongPress } = props
  const press = usePress(onPress, pressThrottle)
  return {
    accessibilityRole: 'button' as const,
    ...longPressAction(onLongPress),
    ...props,
    onPress: press,
  }
}
