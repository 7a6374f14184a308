import { StyleSheet, type TextStyle } from 'react-native'
import { calcBarHeight, calcPaddingBottom } from '@/components/scale/design750'
import { color, size } from '@/components/theme/palette'

type ColorName = keyof typeof color
type FontName = `font_${keyof typeof size}`

const colors = Object.fromEntries(Object.entries(color).map(([name, value]) => [name, { color: value }]))
const fonts = Object.fromEntries(Object.entries(size).map(([name, fontSize]) => [`font_${name}`, { fontSize }]))

/** One style for each colour of the palette under its own name, and one for each font size: `font_xl`. */
export const textStyles = StyleSheet.create({ center: { textAlign: 'center' }, ...colors, ...fonts }) as Record<
  'center' | ColorName | FontName,
  TextStyle
>

export const STATUS_BAR_HEIGHT = calcBarHeight()
export const PADDING_BOTTOM = calcPaddingBottom()
