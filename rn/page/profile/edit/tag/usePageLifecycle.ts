/*
 * Parses every broadcast that arrives while the page is mounted, just to report text that fails,
 * and drops the result. The ref hands the subscription from the effect to `closePage`, which ends
 * it before going back.
 */
import { useEffect, useRef } from 'react'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { goBack } from '@/core/navigation/goBack'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping_catch_error } from '@/core/tracking/ping'

/** As long as a page of skills is open, it reports news that nobody can read. */
export function usePageLifecycle({ react_id }: Pick<PageContextValue, 'react_id'>, name = 'SelectTagProfile') {
  const listener = useRef<{ remove: () => void }>(undefined)
  useEffect(() => {
    const heard = addBroadcastListener(({ data }) => {
      try {
        const { action, data: member } = JSON.parse(String(data))
        // The member may be JSON within the JSON, so a string is parsed once more.
        if (action === 'User_Info_Changed' && typeof member === 'string') JSON.parse(member)
      } catch (e) {
        ping_catch_error({ e, error_from: `${name} pmChangeListener` })
      }
    })
    listener.current = heard
    return () => heard.remove()
  }, [name])

  return {
    closePage() {
      // The cleanup of the effect calls `remove` again on unmount, so it must bear a second call.
      listener.current?.remove()
      goBack(react_id)
    },
  }
}
