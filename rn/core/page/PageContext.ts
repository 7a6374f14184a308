import { createContext, use } from 'react'
import type { Store } from 'redux'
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

/** A page may hand its parts more than this: it declares the keys here, by merging, and provides the whole record anew. */
export interface PageContextValue extends OpenedWith {
  /** When the page was opened, in milliseconds. */
  crt: number
  theme: Theme
  /** Of pages made with `createRootPage`. */
  store?: Store
  src_page?: string
}

export const PageContext = createContext<PageContextValue>({
  auth_info: { u: '' },
  req: { component: '' },
  react_id: '',
  crt: 0,
  theme: themes.light,
})

export const usePageContext = () => use(PageContext)
