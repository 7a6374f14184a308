import { useState, useSyncExternalStore } from 'react'
import { Sending } from '@/core/form/Sending'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/**
 * For a button that sends something. It is busy from the tap to the answer, and when the action closes the page with
 * `goBack`, until that is gone: further taps send nothing. The API's text of a refusal is a toast.
 *
 *     const { isSending, send } = useSending(async () => {
 *       await publish(text)
 *       goBack(react_id)
 *     })
 */
export function useSending<Args extends unknown[], Answer>(action: (...args: Args) => Answer) {
  const { react_id } = usePageContext()
  const [sending] = useState(() => new Sending(react_id))
  const { isSending } = useSyncExternalStore(sending.subscribe, sending.getState)
  const send = useEffectEvent((...args: Args) => sending.run(() => action(...args)))
  return { isSending, send }
}
