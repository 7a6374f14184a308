import { type ReactNode, useMemo } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { PageContext, type PageContextValue } from '@/core/page/PageContext'

interface Props {
  value: PageContextValue
  children: ReactNode
}

/** Gives class components the page context with the theme in force here. */
export function AppContextWithThemeProvider({ value, children }: Props) {
  const theme = useTheme()
  const context = useMemo(() => ({ ...value, theme }), [value, theme])
  return <PageContext value={context}>{children}</PageContext>
}
