import { type ReactNode, useEffect, useState } from 'react'
import { restoreStatusBar } from '@/core/device/setStausBar'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { setCurrentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'

interface Props {
  page: PageContextValue
  children: ReactNode
}

/** Follows whether the page is in front. Only the readers of its context are drawn again. */
export function PageStateProvider({ page, children }: Props) {
  const [state, setState] = useState<PageState>({ appState: 'running', appearKey: 0 })

  useEffect(() => {
    const listener = addLifeCycleListener({
      react_id: page.react_id,
      onHostPause: () => setState(state => ({ ...state, appState: 'paused' })),
      onHostResume: () => {
        // Another page may have been in front since: helpers must act for this one again.
        setCurrentPage(page)
        restoreStatusBar(page.react_id)
        // The host may also announce the opening itself, which is no return.
        setState(state =>
          state.appState === 'paused' ? { appState: 'running', appearKey: state.appearKey + 1 } : state,
        )
      },
    })
    return () => listener.remove()
  }, [page])

  return <PageStateContext value={state}>{children}</PageStateContext>
}
