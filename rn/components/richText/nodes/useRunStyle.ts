import type { TextStyle } from 'react-native'
import { parseStyle } from '@/components/richText/markup/parseStyle'
import type { RunAttributes } from '@/components/richText/nodes/RunProps'
import { useTheme } from '@/components/theme/useTheme'
import { themes } from '@/core/theme/Theme'
import { colorUtil } from '@/core/util/colorUtil'

/** The run's own style. Its colours were written for light pages. */
export function useRunStyle(attributes: RunAttributes): TextStyle {
  const { isDark } = useTheme()
  const style = parseStyle(attributes)
  const { color, backgroundColor } = style
  return isDark && !backgroundColor && typeof color === 'string' ? { ...style, color: onDark(color) } : style
}

const ownColors = [
  'common-primary',
  'common-secondary',
  'common-tertiary',
  'common-link',
  'common-red',
  'vip-text',
] as const
const darkOnes = new Map(ownColors.map(name => [themes.light.tokens[name], themes.dark.tokens[name]]))

/** A colour of the light theme has its fellow in the dark one. Any other turns as light as it was dark. */
function onDark(color: string) {
  const own = darkOnes.get(color.toUpperCase())
  if (own || !/^#[\da-f]{6}$/i.test(color)) return own ?? color

  const channels = colorUtil.hexToRgb(color)
  const shift = 255 - Math.max(...channels) - Math.min(...channels)
  return shift > 0 ? colorUtil.rgbToHex(channels.map(channel => channel + shift)) : color
}
