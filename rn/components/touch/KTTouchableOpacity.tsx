import { useRef } from 'react'
import type { GestureResponderEvent, TouchableOpacityProps } from 'react-native'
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
  const { pressThrottle = 0, onPress, onLongPress } = props
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  const accepted = usePress(onPress)

  const press = (event: GestureResponderEvent) => {
    const now = Date.now()
    if (Math.abs(now - lastPress.current) < pressThrottle) return
    lastPress.current = now
    accepted?.(event)
  }
  return {
    accessibilityRole: 'button' as const,
    ...longPressAction(onLongPress),
    ...props,
    onPress: accepted && press,
  }
}
