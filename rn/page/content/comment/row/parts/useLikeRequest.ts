import { useRef } from 'react'
import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'

/** Runs a row's likes one at a time: taps in between are dropped, and a refusal is shown. */
export function useLikeRequest() {
  const likePending = useRef(false)
  return async (ask: () => Promise<void>) => {
    if (likePending.current) return
    likePending.current = true
    try {
      await ask()
    } catch (error) {
      toast(err_to_msg(error))
    } finally {
      likePending.current = false
    }
  }
}
