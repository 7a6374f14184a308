import { createContext } from 'react'

interface PagePerf {
  /** Takes when the page was opened. */
  trackPagePerf: (crt: number) => void
}

/** Hears from a page's spinner when the page has come. Nobody listens unless a page puts a tracker here. */
export const PagePerfContext = createContext<PagePerf>({ trackPagePerf() {} })
