import { themes } from '@/core/theme/Theme'
import { colorUtil } from '@/core/util/colorUtil'

const ownColors = [
  'common-primary',
  'common-secondary',
  'common-tertiary',
  'common-link',
  'common-red',
  'vip-text',
] as const
const darkOnes = new Map(ownColors.map(name => [themes.light.tokens[name], themes.dark.tokens[name]]))

/** How light the eye finds a colour, from 0 to 1. */
const lightnessOf = ([red = 0, green = 0, blue = 0]: readonly number[]) =>
  0.21 * (red / 255) ** 2.2 + 0.72 * (green / 255) ** 2.2 + 0.07 * (blue / 255) ** 2.2
const readable = 0.24

/**
 * What the server writes in a colour that was chosen for light pages. A colour of the light theme has its fellow in the
 * dark one. Any other turns as light as it was dark, and at least readable.
 */
export function onDark(color: string) {
  const own = darkOnes.get(color.toUpperCase())
  if (own || !/^#[\da-f]{6}$/i.test(color)) return own ?? color

  let channels = colorUtil.hexToRgb(color)
  const shift = Math.max(0, 255 - Math.max(...channels) - Math.min(...channels))
  channels = channels.map(channel => channel + shift)
  while (lightnessOf(channels) < readable) channels = channels.map(channel => Math.ceil(channel + (255 - channel) / 10))
  return colorUtil.rgbToHex(channels)
}
