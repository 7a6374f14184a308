/*
 * Puts its children under the dark theme when asked to, and otherwise hands them the theme already
 * in force. Forced, the theme goes into the theme context and into a copy of the page context.
 */
import type { ReactNode } from 'react'
import { AppContextWithThemeProvider } from '@/components/theme/AppContextWithThemeProvider'
import { ThemeProvider } from '@/components/theme/ThemeProvider'
import { ThemeConsumer } from '@/components/theme/useTheme'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Theme } from '@/core/theme/Theme'

interface Props {
  /**
   * Its values are kept; only the theme in it is replaced.
   */
  appContext: PageContextValue
  forceDark?: boolean
  children: (theme: Theme) => ReactNode
}

/** A dark place in the page, for class components too: video, pictures, covers. */
export function ForceDarkTheme({ appContext, forceDark, children }: Props) {
  if (!forceDark) return <ThemeConsumer>{children}</ThemeConsumer>
  // The order matters: the page context takes its theme from the hook, so it has to stand below
  // the provider of the dark one.
  return (
    <ThemeProvider mode="dark">
      <AppContextWithThemeProvider value={appContext}>
        <ThemeConsumer>{children}</ThemeConsumer>
      </AppContextWithThemeProvider>
    </ThemeProvider>
  )
}
