import { use, useState } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'

/** For windows that open by themselves: over a covered page they wait, or they would lie over the page in front. */
export function useShownInFront(isAsked: boolean) {
  const { appState } = use(PageStateContext)
  const [wasShown, setShown] = useState(false)
  const isShown = isAsked && (wasShown || appState === 'running')
  if (isShown !== wasShown) setShown(isShown)
  return isShown
}
