import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { type KTTouchableOpacity, useTouchableProps } from '@/components/touch/KTTouchableOpacity'
import { Touchable } from '@/components/touch/Touchable'

/** Touchable while it has a handler. Without one it leaves the taps to what lies around it, and needs no name. */
export function TapBox(props: ComponentProps<typeof KTTouchableOpacity>) {
  const touchable = useTouchableProps(props)
  if (props.onPress) return <Touchable {...touchable} />
  const { onPress, activeOpacity, accessibilityLabel, accessibilityRole, ...view } = props
  return <View {...view} />
}
