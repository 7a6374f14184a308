import { use } from 'react'
import { StyleSheet } from 'react-native'
import type { ThemeTokens } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { themedSheet } from '@/core/theme/themedSheet'

/** A hook that gives the styles of the theme in force. */
export function makeStyles<Sheet extends StyleSheet.NamedStyles<Sheet>>(
  makeSheet: (tokens: ThemeTokens, isDark: boolean) => Sheet,
) {
  const sheetFor = themedSheet((tokens, isDark) => StyleSheet.create(makeSheet(tokens, isDark)))
  return () => sheetFor(use(ThemeContext).isDark)
}
