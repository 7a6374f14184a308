import { useEffect, useLayoutEffect } from 'react'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { setStausBar } from '@/core/device/setStausBar'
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
    // Such a page lies in another one, which has set the bar.
    const isInner = Number(getReqFieldCompatibility(context.req, 'hide_menu')) === 1
    if (!isInner) setStausBar({ context, state: !context.theme.isDark })
    return getBroadcast?.()
  })

  useLayoutEffect(() => void load(), [])
  useEffect(() => open(), [])
}
