import { createContext, use } from 'react'
import type { AuthInfo } from '@/core/page/AuthInfo'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { type Theme, themes } from '@/core/theme/Theme'

/** What the host starts a screen with. */
export interface OpenedWith {
  auth_info: AuthInfo
  req: RouteRecord
  react_id: string
  webviewUserAgent?: string
}

export interface PageContextValue extends OpenedWith {
  /** When the page was opened, in milliseconds. */
  crt: number
  theme: Theme
}

export const PageContext = createContext<PageContextValue>({
  auth_info: { u: '' },
  req: { component: '' },
  react_id: '',
  crt: 0,
  theme: themes.light,
})

export const usePageContext = () => use(PageContext)
