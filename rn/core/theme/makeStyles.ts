import { use } from 'react'
import { StyleSheet } from 'react-native'
import { type ThemeTokens, themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

/** A hook that gives the styles of the theme in force. Both sheets are made once. */
export function makeStyles<Sheet extends StyleSheet.NamedStyles<Sheet>>(makeSheet: (tokens: ThemeTokens) => Sheet) {
  const light = StyleSheet.create(makeSheet(themes.light.tokens))
  const dark = StyleSheet.create(makeSheet(themes.dark.tokens))
  return () => (use(ThemeContext).isDark ? dark : light)
}
