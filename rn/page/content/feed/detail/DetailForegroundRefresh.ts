import { use, useLayoutEffect } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'

interface Props {
  detailStore: { refreshLimitedVisibleContentHidden: () => void }
}

/** Asks anew, whenever the page is back in front, whether the post may still be read. */
export function DetailForegroundRefresh({ detailStore }: Props) {
  const { appState, appearKey } = use(PageStateContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return counts
  useLayoutEffect(() => {
    if (appState === 'running') detailStore.refreshLimitedVisibleContentHidden()
  }, [appState, appearKey, detailStore])
  return null
}
