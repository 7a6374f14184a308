import { useEffect, useRef } from 'react'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { goBack } from '@/core/navigation/goBack'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping_catch_error } from '@/core/tracking/ping'

/** As long as the choice of skills for a profile is open, it reports news that nobody can read. */
export function usePageLifecycle({ react_id }: Pick<PageContextValue, 'react_id'>) {
  const listener = useRef<{ remove: () => void }>(undefined)
  useEffect(() => {
    const heard = addBroadcastListener(({ data }) => {
      try {
        JSON.parse(String(data))
      } catch (e) {
        ping_catch_error({ e, error_from: 'SelectTagProfile pmChangeListener' })
      }
    })
    listener.current = heard
    return () => heard.remove()
  }, [])

  return {
    closePage() {
      listener.current?.remove()
      goBack(react_id)
    },
  }
}
