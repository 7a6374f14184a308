import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

type Props = ComponentProps<typeof KTTouchableOpacity>

/** Touchable while it has a handler. Without one it leaves the taps to what lies around it, and needs no name. */
export const TapBox = ({ onPress, activeOpacity, accessibilityLabel, accessibilityRole = 'button', ...view }: Props) =>
  onPress ? (
    <KTTouchableOpacity
      {...view}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      activeOpacity={activeOpacity}
      onPress={onPress}
    />
  ) : (
    <View {...view} />
  )
