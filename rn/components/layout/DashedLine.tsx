import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  dashColor?: string
  dashLength?: number
  /** The gaps in dash lengths. */
  gapRatio?: number
  /** Its place and its thickness: the smaller side across. */
  style?: StyleProp<ViewStyle>
}

/** A dashed line, down where its style is narrow, else across. */
export function DashedLine({ dashColor, dashLength = 3, gapRatio = 1, style }: Props) {
  const { tokens } = useTheme()
  const color = dashColor ?? tokens['common-disabled']
  const { width, height = Number.POSITIVE_INFINITY } = StyleSheet.flatten(style) ?? {}
  const isDown = typeof width === 'number' && !(Number(height) < width)

  const length = `${dashLength * (1 + gapRatio)}px`
  const dash = `${100 / (1 + gapRatio)}%`
  // One gradient, repeated: however long the line, it is a single view.
  const dashes: ViewStyle = {
    experimental_backgroundImage: `linear-gradient(${isDown ? 180 : 90}deg, ${color} ${dash}, transparent ${dash})`,
    experimental_backgroundSize: isDown ? `100% ${length}` : `${length} 100%`,
  }
  return <View style={[styles.line, style, dashes]} />
}

const styles = StyleSheet.create({ line: { minWidth: 1, minHeight: 1 } })
