import { type ComponentType, useEffect, useState } from 'react'
import { SWRConfig, type SWRConfiguration, type useSWRConfig } from 'swr'
import { forgetStatusBar, setStausBar } from '@/core/device/setStausBar'
import { pageSwitched } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { InView } from '@/core/exposure/InView'
import { askAgainOnline } from '@/core/page/askAgainOnline'
import { setCurrentPage } from '@/core/page/currentPage'
import { hasOwnStatusBar } from '@/core/page/hasOwnStatusBar'
import { PageBoundary } from '@/core/page/PageBoundary'
import { type OpenedWith, PageContext, type PageContextValue } from '@/core/page/PageContext'
import { PageStateProvider } from '@/core/page/PageStateProvider'
import { closePageTrack, openPageTrack } from '@/core/page/PageTrack'
import { pageLeft } from '@/core/page/pageLeft'
import { currentTheme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { dropTrack } from '@/core/tracking/preTrack'

const requestCache: SWRConfiguration = {
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
  shouldRetryOnError: false,
  onError: (_error, _key, { mutate }: Partial<ReturnType<typeof useSWRConfig>>) => askAgainOnline(mutate),
}

/** The component that the host starts for a screen: it makes the page's context and keeps it for the page's life. */
export function rootWrapper(Page: ComponentType, name: string) {
  function Root(opened: OpenedWith) {
    const [page] = useState(() => openPage(opened, name))
    useEffect(() => () => closePage(page), [page])
    useBroadcast(pageSwitched, ({ src_page: name = '' }) => void Object.assign(pageLeft(), { name }))

    return (
      <PageContext value={page}>
        <ThemeContext value={page.theme}>
          <SWRConfig value={requestCache}>
            <PageStateProvider page={page}>
              <InView mode="host">
                <PageBoundary>
                  <Page />
                </PageBoundary>
              </InView>
            </PageStateProvider>
          </SWRConfig>
        </ThemeContext>
      </PageContext>
    )
  }
  Root.displayName = `Root(${name})`
  return Root
}

function openPage({ auth_info, req, react_id, webviewUserAgent }: Partial<OpenedWith>, name: string) {
  const page: PageContextValue = {
    // Older hosts know the member as `uid`.
    auth_info: { ...auth_info, u: String(auth_info?.u || auth_info?.uid || '') },
    // A host that starts a page by its name need not repeat the name.
    req: { component: name, ...req },
    react_id: String(react_id ?? ''),
    crt: Date.now(),
    theme: currentTheme(),
    webviewUserAgent,
  }
  // Before the first drawing: helpers that run outside components read these.
  setCurrentPage(page)
  openPageTrack(page)
  // Every page lies under its status bar. One with a bar of another colour says so when it is drawn.
  if (hasOwnStatusBar(page.req)) setStausBar(page.react_id, !page.theme.isDark)
  return page
}

function closePage(page: PageContextValue) {
  closePageTrack(page.react_id)
  forgetStatusBar(page.react_id)
  dropTrack(page)
}
