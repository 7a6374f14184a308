import { useEffect, useLayoutEffect } from 'react'
import { setStausBar } from '@/core/device/setStausBar'
import { hasOwnStatusBar } from '@/core/page/hasOwnStatusBar'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Steps {
  initFetchData: () => unknown
  /** Hears broadcasts, and answers how to stop. */
  getBroadcast?: () => () => void
}

/** How a page with requests of its own begins: they are under way before it is first seen. */
export function useFetchingPage({ initFetchData, getBroadcast }: Steps) {
  const context = usePageContext()
  const load = useEffectEvent(initFetchData)
  const open = useEffectEvent(() => {
    if (hasOwnStatusBar(context.req)) setStausBar({ context, state: !context.theme.isDark })
    return getBroadcast?.()
  })

  useLayoutEffect(() => void load(), [])
  useEffect(() => open(), [])
}
