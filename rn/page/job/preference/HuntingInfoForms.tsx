import type { DimensionValue, StyleProp, ViewStyle } from 'react-native'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  width?: DimensionValue
  height?: number
  borderRadius?: number
  /** Free room below it. */
  bottom?: number
  style?: StyleProp<ViewStyle>
}

/** Stands for a row of the preference that is on its way. */
export function HuntingInfoForms({ width = '100%', height = 13, borderRadius = 4, bottom = 10, style }: Props) {
  const { tokens } = useTheme()
  const look = [{ backgroundColor: tokens['tag-gray-bg'] }, style]
  return <SkeletonBlock width={width} height={height} borderRadius={borderRadius} bottom={bottom} style={look} />
}
