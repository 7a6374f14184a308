import { use, useState } from 'react'
import { InViewContext } from '@/core/exposure/InViewContainer'
import { useInView } from '@/core/exposure/useInView'
import { PageStateContext } from '@/core/page/PageStateContext'

/** Whether a view can be seen: its page is in front, and no list has scrolled it away. */
export function useIsShown() {
  const { appState } = use(PageStateContext)
  const isWatched = use(InViewContext) !== null
  const [isInView, setInView] = useState(!isWatched)
  const view = useInView({ onShow: () => setInView(true), onHide: () => setInView(false) })
  return { view, isShown: isInView && appState === 'running' }
}
