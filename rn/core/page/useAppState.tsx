import { use, useEffect } from 'react'
import { type PageState, PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Handlers {
  onAppStateChange?: (appState: PageState['appState']) => void
  onForeground?: () => void
  onBackground?: () => void
}

/**
 * Tells whether the page is in front: at once, then at each change. Who only wants to hear of a return notes first that
 * the page was away. A hook, and a component that draws nothing.
 */
export function useAppState({ onAppStateChange, onForeground, onBackground }: Handlers) {
  const { appState } = use(PageStateContext)
  const tell = useEffectEvent((state: PageState['appState']) => {
    onAppStateChange?.(state)
    if (state === 'running') onForeground?.()
    else onBackground?.()
  })
  useEffect(() => tell(appState), [appState])
  return null
}
