import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

/** Touchable while it has a handler. Without one it leaves the taps to what lies around it. */
export const TapBox = ({ onPress, activeOpacity, ...view }: ComponentProps<typeof KTTouchableOpacity>) =>
  onPress ? <KTTouchableOpacity {...view} activeOpacity={activeOpacity} onPress={onPress} /> : <View {...view} />
