import { createContext } from 'react'

export interface PageState {
  appState: 'running' | 'paused'
  /** Changes each time the page comes back to the front. */
  appearKey: number
  /** Another pane of the same page is shown. */
  isHidden?: boolean
}

export const PageStateContext = createContext<PageState>({ appState: 'running', appearKey: 0 })
