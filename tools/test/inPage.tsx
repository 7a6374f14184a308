import type { PropsWithChildren } from 'react'
import { currentPage } from '@/core/page/currentPage'
import { PageContext, type PageContextValue } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { themes } from '@/core/theme/Theme'

/** Puts a hook into a page of the running app: `renderHook(useThing, { wrapper: inPage({ react_id: '2' }) })`. */
export function inPage(fields: Partial<PageContextValue> = {}) {
  const page: PageContextValue = {
    auth_info: { u: '', ...currentPage.auth_info },
    req: currentPage.req as RouteRecord,
    react_id: '1',
    crt: Date.now(),
    theme: themes.light,
    ...fields,
  }
  return ({ children }: PropsWithChildren) => <PageContext value={page}>{children}</PageContext>
}
