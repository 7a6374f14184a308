import { use, useLayoutEffect } from 'react'
import { setStausBar } from '@/core/device/setStausBar'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'

interface Options {
  /** True for a light page, whose status bar has dark signs. */
  barLightStyle: boolean
  enabled?: boolean
  /** The page lies under the status bar. */
  isTranslucent?: boolean
}

/** Keeps the page's status bar in the given style, also when the page comes back to the front. */
export function useStatusBarStyle({ barLightStyle, enabled = true, isTranslucent = true }: Options) {
  const { react_id } = usePageContext()
  const { appearKey } = use(PageStateContext)

  // biome-ignore lint/correctness/useExhaustiveDependencies: set anew whenever the page is shown again
  useLayoutEffect(() => {
    if (enabled) setStausBar({ context: { react_id }, state: barLightStyle, is_translucent: isTranslucent })
  }, [appearKey, barLightStyle, enabled, isTranslucent, react_id])
}
