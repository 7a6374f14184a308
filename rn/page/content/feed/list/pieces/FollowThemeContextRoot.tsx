import { type ReactNode, useMemo } from 'react'
import { PageContext, usePageContext } from '@/core/page/PageContext'

declare module '@/core/page/PageContext' {
  interface PageContextValue {
    /** Names the look of the follow buttons in this part of the page. */
    followButtonTheme?: string
  }
}

/** Gives the follow buttons below it a look. */
export function FollowThemeContextRoot({
  followButtonTheme,
  children,
}: {
  followButtonTheme: string
  children: ReactNode
}) {
  const page = usePageContext()
  const context = useMemo(() => ({ ...page, followButtonTheme }), [page, followButtonTheme])
  return <PageContext value={context}>{children}</PageContext>
}
