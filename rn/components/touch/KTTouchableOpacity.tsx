import { useRef } from 'react'
import { type GestureResponderEvent, TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { useTrackedPress } from '@/core/exposure/useTrackedPress'

export interface Throttled {
  /** After a press, further ones within this many milliseconds are ignored. */
  pressThrottle?: number
}

interface Props extends TouchableOpacityProps, Throttled {}

/** A pressable view that dims its content while it is pressed. */
export const KTTouchableOpacity = (props: Props) => <TouchableOpacity {...useTouchableProps(props)} />

/** What makes a touchable of the platform one of the app. */
export function useTouchableProps<Own extends Pick<Props, 'onPress' | 'pressThrottle'>>(props: Own) {
  const { pressThrottle = 0, onPress } = props
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  // Within the throttle: a press that is ignored is no tap to the tracker either.
  const accepted = useTrackedPress(onPress)

  const press = (event: GestureResponderEvent) => {
    const now = Date.now()
    if (Math.abs(now - lastPress.current) < pressThrottle) return
    lastPress.current = now
    accepted?.(event)
  }
  return { accessibilityRole: 'button' as const, ...props, onPress: accepted && press }
}
