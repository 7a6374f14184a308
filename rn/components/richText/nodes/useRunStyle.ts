/*
 * Turns a run's attributes into a text style and adapts its colour to the dark theme.
 */
import type { TextStyle } from 'react-native'
import { parseStyle } from '@/components/richText/markup/parseStyle'
import type { RunAttributes } from '@/components/richText/nodes/RunProps'
import { onDark } from '@/components/theme/onDark'
import { useTheme } from '@/components/theme/useTheme'

/** The run's own style. Its colours were written for light pages. */
export function useRunStyle(attributes: RunAttributes): TextStyle {
  const { isDark } = useTheme()
  const style = parseStyle(attributes)
  const { color, backgroundColor } = style
  // A run with its own background keeps its written colour, since the two were chosen together.
  // Without a colour nothing changes.
  return isDark && !backgroundColor && typeof color === 'string' ? { ...style, color: onDark(color) } : style
}
