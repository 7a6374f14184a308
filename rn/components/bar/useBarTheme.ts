import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useTheme } from '@/components/theme/useTheme'
import { themes } from '@/core/theme/Theme'

/** The theme of a bar that may stand on dark ground. The status bar above it follows. */
export function useBarTheme(dark?: boolean) {
  const pageTheme = useTheme()
  const theme = dark ? themes.dark : pageTheme
  useStatusBarStyle({ barLightStyle: !theme.isDark, enabled: dark !== undefined })
  return theme
}
