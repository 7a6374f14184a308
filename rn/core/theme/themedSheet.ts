import { isIOS } from '@/core/device/isIOS'
import { type ThemeTokens, themes } from '@/core/theme/Theme'

/** Answers the styles of a sheet as they are drawn now. They are made once for each theme and platform. */
export function themedSheet<Sheet>(makeSheet: (tokens: ThemeTokens, isDark: boolean) => Sheet) {
  const made: Sheet[] = []
  return (isDark: boolean) => {
    // One that asks for no colours is the same in both themes, with the sizes that it read when it was made.
    const isDarkSheet = isDark && makeSheet.length > 0
    const place = (isDarkSheet ? 1 : 0) + (isIOS() ? 2 : 0)
    made[place] ??= makeSheet(themes[isDarkSheet ? 'dark' : 'light'].tokens, isDarkSheet)
    return made[place]
  }
}
