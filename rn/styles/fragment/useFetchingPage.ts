import { useEffect, useLayoutEffect } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { setStausBar } from '@/core/device/setStausBar'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'

const route = record({ hide_menu: number })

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
    const isInner = readRoute(context.req, route).hide_menu === 1
    if (!isInner) setStausBar({ context, state: !context.theme.isDark })
    return getBroadcast?.()
  })

  useLayoutEffect(() => void load(), [])
  useEffect(() => open(), [])
}
