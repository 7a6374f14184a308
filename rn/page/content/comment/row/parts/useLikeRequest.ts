import { useRef } from 'react'
import { toast_error_handler } from '@/core/message/toast_error_handler'

/** Runs a row's likes one at a time: taps in between are dropped, and a refusal is shown. */
export function useLikeRequest() {
  const likePending = useRef(false)
  return async (ask: () => Promise<void>) => {
    if (likePending.current) return
    likePending.current = true
    try {
      await ask()
    } catch (error) {
      toast_error_handler(error)
    } finally {
      likePending.current = false
    }
  }
}
