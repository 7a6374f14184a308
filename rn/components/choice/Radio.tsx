/*
 * Draws a round mark, with a picture inside when selected and a ring when not, and makes it
 * touchable only if a press can do something. It keeps no state, and a press on a selected mark is
 * reported too.
 */
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import radio from '@/resource/kit/choice/radio.png'

interface Props {
  selected?: boolean
  /** Without it the mark is only looked at. */
  onPress?: () => void
  size?: number
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

const { Mark } = makeParts((tokens, isDark) => ({
  Mark: view(
    {},
    {
      empty: { borderWidth: 2, borderColor: isDark ? tokens['common-tertiary'] : '#E0E0E0' },
      grey: { opacity: 0.5 },
    },
  ),
}))

export function Radio({ selected = false, onPress, size = 16, disabled = false, style, accessibilityLabel }: Props) {
  const sides = { width: size, height: size }
  // Half the size as radius makes a circle: 24 gives 12. The caller's style comes last and can
  // override both.
  const mark = (
    <Mark empty={!selected} grey={disabled} style={[sides, { borderRadius: size / 2 }, style]}>
      {selected ? <Image source={radio} style={sides} /> : null}
    </Mark>
  )
  // With no touchable of its own, the mark leaves the press to a touchable row around it.
  if (!onPress || disabled) return mark
  return (
    <KTTouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={selected}
      activeOpacity={0.9}
      hitSlop={10}
      onPress={onPress}
    >
      {mark}
    </KTTouchableOpacity>
  )
}
