import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import radio from '@/resource/kit/choice/radio.png'

interface Props {
  selected?: boolean
  /** Without it the mark is only looked at. */
  onPress?: () => void
  size?: number
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

const ring: ViewStyle = { borderWidth: 2, borderColor: '#E0E0E0' }
const grey: ViewStyle = { opacity: 0.5 }

export function Radio({ selected = false, onPress, size = 16, disabled = false, style }: Props) {
  const sides = { width: size, height: size }
  const mark = (
    <View style={[sides, { borderRadius: size / 2 }, !selected && ring, disabled && grey, style]}>
      {selected ? <Image source={radio} style={sides} /> : null}
    </View>
  )
  if (!onPress || disabled) return mark
  return (
    <KTTouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      activeOpacity={0.9}
      hitSlop={10}
      onPress={onPress}
    >
      {mark}
    </KTTouchableOpacity>
  )
}
