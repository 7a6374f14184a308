import { type ComponentType, Suspense, useEffect, useState } from 'react'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { setCurrentPage } from '@/core/page/currentPage'
import { type OpenedWith, PageContext, type PageContextValue } from '@/core/page/PageContext'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'
import { closePageTrack, openPageTrack } from '@/core/page/PageTrack'
import { currentTheme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

/** The component that the host starts for a screen: it makes the page's context and keeps it for the page's life. */
export function rootWrapper(Page: ComponentType, name: string) {
  function Root(opened: OpenedWith) {
    const [page] = useState(() => openPage(opened, name))
    const [state, setState] = useState<PageState>({ appState: 'running', appearKey: 0 })

    useEffect(() => {
      const listener = addLifeCycleListener({
        react_id: page.react_id,
        onHostPause: () => setState(({ appearKey }) => ({ appState: 'paused', appearKey })),
        onHostResume: () => {
          setCurrentPage(page)
          setState(({ appearKey }) => ({ appState: 'running', appearKey: appearKey + 1 }))
        },
      })
      return () => {
        listener.remove()
        closePageTrack(page.react_id)
      }
    }, [page])

    return (
      <PageContext value={page}>
        <ThemeContext value={page.theme}>
          <PageStateContext value={state}>
            <Suspense>
              <Page />
            </Suspense>
          </PageStateContext>
        </ThemeContext>
      </PageContext>
    )
  }
  Root.displayName = `Root(${name})`
  return Root
}

function openPage({ auth_info, req, react_id, webviewUserAgent }: OpenedWith, name: string) {
  const page: PageContextValue = {
    auth_info: auth_info ?? { u: '' },
    req: req ?? { component: name },
    react_id: String(react_id ?? ''),
    crt: Date.now(),
    theme: currentTheme(),
    webviewUserAgent,
  }
  // Before the first drawing: helpers that run outside components read these.
  setCurrentPage(page)
  openPageTrack(page)
  return page
}
