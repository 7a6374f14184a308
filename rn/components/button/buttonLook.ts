import { type ImageStyle, type Insets, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { ButtonColor, ButtonSize, ButtonType, ButtonWidth } from '@/components/button/ButtonType'
import type { Theme, ThemeTokens } from '@/core/theme/Theme'

const sizes: Record<ButtonSize, { height: number; font: number; icon: number }> = {
  xs: { height: 28, font: 12, icon: 12 },
  s: { height: 32, font: 13, icon: 14 },
  m: { height: 40, font: 14, icon: 16 },
  l: { height: 44, font: 14, icon: 16 },
  xl: { height: 48, font: 16, icon: 18 },
}

const widths: Record<ButtonWidth, (size: ButtonSize) => ViewStyle> = {
  fixed: () => ({ minWidth: 52, paddingHorizontal: 10 }),
  exact: size => ({ paddingHorizontal: size === 'l' ? 28 : 16 }),
  // Stretched, not as wide as what holds it: margins leave it room.
  block: () => ({ alignSelf: 'stretch', paddingHorizontal: 16 }),
}

const colors: Record<ButtonColor, (tokens: ThemeTokens) => [ground: string, label: string]> = {
  black: tokens => [tokens['common-primary'], tokens['bg-card']],
  blue: tokens => [tokens['common-main'], tokens['common-text-white']],
  gray: tokens => [tokens['tag-gray-bg'], tokens['common-primary']],
  white: tokens => [tokens['bg-card'], tokens['common-primary']],
  gold: () => ['#EDCD9F', '#573300'],
}

const inRow: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' }

/** What stands before the label keeps this distance. */
export const beforeLabel = { marginRight: 4.5 }

/** The ring of a button that has no icon for it to turn into one. */
export const ringAlone = { ...beforeLabel, width: 32, height: 32 }

interface ButtonLook {
  frame: ViewStyle
  disabled: ViewStyle
  label: TextStyle
  disabledLabel: TextStyle
  icon: { size: number; color: string; disabledColor: string }
  /** Of the turning one in an icon's place. */
  ring: ImageStyle
  /** Makes low buttons as easy to hit as high ones. */
  hitSlop: Insets
}

const looks = new Map<string, ButtonLook>()

/** The styles of a button type, made once for each theme. */
export function buttonLook(type: ButtonType, { tokens, isDark }: Theme) {
  const key = `${type} ${isDark}`
  let look = looks.get(key)
  if (!look) {
    look = makeLook(type, tokens)
    looks.set(key, look)
  }
  return look
}

/** Servers send types too: a word that is none of ours counts as not given. */
const wordOf = <Words extends object>(words: Words, word = '') =>
  Object.keys(words).includes(word) ? (word as keyof Words) : undefined

function makeLook(type: ButtonType, tokens: ThemeTokens): ButtonLook {
  const words = type.split('_')
  const size = wordOf(sizes, words[1]) ?? 'l'
  const width = wordOf(widths, words[2]) ?? 'exact'
  const color = wordOf(colors, words[3])
  const { height, font, icon } = sizes[size]
  const isNamed = words.length > 3
  const iconSize = isNamed ? icon : 32
  const [ground, ink] = color ? colors[color](tokens) : [undefined, tokens['common-primary']]
  const slop = Math.max(0, (40 - height) / 2)
  const disabledColor = tokens['common-disabled']

  return {
    ...StyleSheet.create({
      frame: { ...inRow, height, borderRadius: height / 2, backgroundColor: ground, ...widths[width](size) },
      disabled: { backgroundColor: ground && tokens['btn-disabled-bg'] },
      label: { fontSize: font, color: ink },
      disabledLabel: { fontSize: font, color: disabledColor },
      ring: { ...beforeLabel, width: iconSize, height: iconSize },
    }),
    icon: { size: iconSize, color: isNamed ? ink : disabledColor, disabledColor },
    hitSlop: { top: slop, bottom: slop },
  }
}
