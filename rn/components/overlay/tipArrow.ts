import type { ViewStyle } from 'react-native'

type Side = 'borderTopColor' | 'borderRightColor' | 'borderBottomColor'

/** A triangle: of a box that is all border, the side that is coloured. It points away from that side. */
export const tipArrow = (side: Side, color: string, size = 6): ViewStyle => ({
  width: 2 * size,
  height: size,
  borderWidth: size,
  borderStyle: 'solid',
  borderColor: 'transparent',
  [side]: color,
})
