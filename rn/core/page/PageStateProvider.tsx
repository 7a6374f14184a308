import { type Dispatch, type ReactNode, type SetStateAction, useLayoutEffect, useState } from 'react'
import { restoreStatusBar } from '@/core/device/setStausBar'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { setCurrentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'
import { closePageTrack } from '@/core/page/PageTrack'
import { endTrack } from '@/core/tracking/preTrack'

interface Props {
  page: PageContextValue
  children: ReactNode
}

/** Follows whether the page is in front. Only the readers of its context are drawn again. */
export function PageStateProvider({ page, children }: Props) {
  const [state, setState] = useState<PageState>({ appState: 'running', appearKey: 0 })
  return (
    <PageStateContext value={state}>
      <LifeCycle page={page} setState={setState} />
      {children}
    </PageStateContext>
  )
}

interface LifeCycleProps {
  page: PageContextValue
  setState: Dispatch<SetStateAction<PageState>>
}

/** Stands before the page, and so hears of its return before the page's own listeners do. */
function LifeCycle({ page, setState }: LifeCycleProps) {
  useLayoutEffect(() => {
    const listener = addLifeCycleListener({
      react_id: page.react_id,
      onHostPause: () => setState(state => ({ ...state, appState: 'paused' })),
      onHostResume: () => {
        // Another page may have been in front since: helpers must act for this one again.
        setCurrentPage(page)
        restoreStatusBar(page.react_id)
        // Opened ahead, it is really shown from here on.
        if (page.req.is_preload) endTrack(page)
        // The host may also announce the opening itself, which is no return.
        setState(state =>
          state.appState === 'paused' ? { appState: 'running', appearKey: state.appearKey + 1 } : state,
        )
      },
      // It is drawn until it has moved out of sight, but is nobody's page any more.
      onHostDestroy: () => closePageTrack(page.react_id),
    })
    return () => listener.remove()
  }, [page, setState])
  return null
}
