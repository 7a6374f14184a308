import type { TextStyle } from 'react-native'
import { parseStyle } from '@/components/richText/markup/parseStyle'
import type { RunAttributes } from '@/components/richText/nodes/RunProps'
import { useTheme } from '@/components/theme/useTheme'
import { colorUtil } from '@/core/util/colorUtil'

/** The run's own style. Its colours were written for light pages. */
export function useRunStyle(attributes: RunAttributes): TextStyle {
  const { isDark } = useTheme()
  const style = parseStyle(attributes)
  const { color, backgroundColor } = style
  return isDark && !backgroundColor && typeof color === 'string' ? { ...style, color: onDark(color) } : style
}

/** A dark colour as light as it was dark, in the same hue. */
export function onDark(color: string) {
  if (!/^#[\da-f]{6}$/i.test(color)) return color
  const channels = colorUtil.hexToRgb(color)
  const shift = 255 - Math.max(...channels) - Math.min(...channels)
  return shift > 0 ? colorUtil.rgbToHex(channels.map(channel => channel + shift)) : color
}
