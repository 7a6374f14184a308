import { createContext } from 'react'

export interface PageState {
  appState: 'running' | 'paused'
  /** Changes each time the page comes back to the front. */
  appearKey: number
}

export const PageStateContext = createContext<PageState>({ appState: 'running', appearKey: 0 })
