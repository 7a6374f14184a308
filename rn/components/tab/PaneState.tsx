import { type ReactNode, use, useMemo } from 'react'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'

interface Props {
  isActive: boolean
  children: ReactNode
}

/** What a pane holds rests while another is shown, as all of it does when the page leaves the front. */
export function PaneState({ isActive, children }: Props) {
  const page = use(PageStateContext)
  const state = useMemo(
    (): PageState => (isActive ? page : { ...page, appState: 'paused', isHidden: true }),
    [page, isActive],
  )
  return <PageStateContext value={state}>{children}</PageStateContext>
}
